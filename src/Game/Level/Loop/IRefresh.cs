namespace Code.Logic;

/// <summary>A part of a level that works in every frame while the level is played.</summary>
public interface IRefresh
{
    void Refresh();
}

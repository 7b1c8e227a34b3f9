namespace Code.Logic;

/// <summary>A part of a level that begins after every <see cref="ILatePlay"/>.</summary>
public interface IPostPlay
{
    void PostPlay();
}

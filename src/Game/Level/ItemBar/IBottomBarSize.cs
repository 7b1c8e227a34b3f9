namespace Code.Logic;

/// <summary>How much of the picture the bottom bar covers.</summary>
public interface IBottomBarSize
{
    float GetHeight();
}

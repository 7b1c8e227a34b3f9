namespace Code.Logic;

public interface IBottomBarStatus
{
    /// <summary>Whether the bar is shown.</summary>
    bool Active { get; }
}

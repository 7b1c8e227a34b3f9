namespace Code.UI.Windows;

/// <summary>The end of a won level.</summary>
public interface IWin
{
    /// <summary>Leaves the level for the home screen.</summary>
    void CompleteAnimation();
}

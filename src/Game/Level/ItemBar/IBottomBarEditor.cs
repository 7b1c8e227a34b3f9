namespace Code.Logic;

public interface IBottomBarEditor
{
    /// <summary>Hides the bar, or shows it again.</summary>
    void Toggle();
}

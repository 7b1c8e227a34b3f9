namespace Code.UI;

/// <summary>A bar that grows with each find, and the number on it.</summary>
public sealed class ProgressBarFacade : Component, IProgressBarFacade
{
    public BarLook Bar = null!;

    public void UpdateText(int current, int max) => Bar.Label!.Text = $"{current}/{max}";

    public void UpdateProgressBar(int current, int max) => Bar.GrowTo(max > 0 ? current / (float)max : 0);
}

namespace Code.UI.Element;

/// <summary>Says how many seconds a clip gives.</summary>
public sealed class TimeOutDescription : Component
{
    public Label Description = null!;

    public int Seconds;

    public void Construct(ILocalization localization) =>
        localization.Write(Description, Path.Localization.TimeOutRewardDescription, Seconds);
}

namespace Code.UI.Element;

/// <summary>Says how many lives a clip gives.</summary>
public sealed class NoLifeDescription : Component
{
    public Label Description = null!;

    public int Lives;

    public void Construct(ILocalization localization) =>
        localization.Write(Description, Path.Localization.LifeOutRewardDescription, Lives);
}

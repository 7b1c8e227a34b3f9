namespace Code.Tutorial;

/// <summary>Tells of the hearts: with how many a level begins, and what takes one.</summary>
public sealed class LifeDescribeFacade : Component, IModeDescribeFacade
{
    /// <summary>What the small photo shows of the level's picture, in pixels from the upper left corner of its part.</summary>
    static readonly Box Spot = new(45, 1095, 190, 190);

    public Button Close { get; set; } = null!;

    public Label Count = null!;

    /// <summary>Somewhere in the picture where nothing is hidden.</summary>
    public Image Photo = null!;

    void Construct(ILevel level)
    {
        Count.Text = $"{AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.LifeCountAtCore)}";
        if (level.GetInstance() is Logic.Level { Backgrounds: [{ Sprite: { } picture }, ..] })
            Photo.Sprite = new(picture.Texture, new(picture.Part.Min + Spot.Min, Spot.Size));
    }
}

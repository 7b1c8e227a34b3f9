namespace Code.Tutorial;

/// <summary>Shows on photos where the first things hide.</summary>
public sealed class GreetingFacade : Component
{
    /// <summary>The nearest thing, and the others of its kind.</summary>
    public IReadOnlyList<Snapshot> Photos = [];

    /// <summary>The nearest thing as it looks in the tray.</summary>
    public Image? Thing;

    void Construct(ILevel level, Camera camera)
    {
        var hidden = level.GetHiddenItems();
        if (hidden.GetNearItem(camera.Transform.Position) is not { } first)
            return;
        Thing?.Sprite = level.GetInstance().GetCollection().Sprites[first.Type];
        var things = hidden.Where(item => item != first && item.Type == first.Type).Prepend(first);
        foreach (var (photo, thing) in Photos.Zip(things))
            photo.Take(thing);
    }
}

namespace Code.Difference;

/// <summary>Marks every find in both pictures.</summary>
public sealed class DifferenceItemSelector(IDifferenceItems items, IVibro vibro, DifferenceItemSelector.Settings settings)
    : IInitializable,
        IDisposable
{
    public void Initialize() => items.OnItemFound += Mark;

    public void Dispose() => items.OnItemFound -= Mark;

    void Mark(DifferenceItem item)
    {
        vibro.Play(settings.PickPreset);
        settings.Selector.Create(item.Transform);
    }

    public sealed class Settings
    {
        public Template Selector = DifferenceRing.Found;

        public HapticType PickPreset = HapticType.Soft;
    }
}

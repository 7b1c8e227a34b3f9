namespace Code.Airplane;

/// <summary>Starts the one level of its event.</summary>
public sealed class EventMetaButton : EventButton
{
    EventStarter _starter = null!;

    public LevelDescriptor? Descriptor => Levels.FirstOrDefault();

    public void Construct(EventStarter starter) => _starter = starter;

    public override void Open()
    {
        if (Descriptor is { } level)
            _starter.Play(level, Data);
    }

    protected override float GetDone(IEventProgress progress)
    {
        var (level, record) = (Descriptor!, progress.GetData(Descriptor!.ID));
        return Data.IsWon(record) ? 1 : record.FindsIn(Data.Loop).Count / (float)Math.Max(1, level.ItemsCount);
    }
}

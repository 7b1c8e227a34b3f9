namespace Code.Difference;

/// <summary>A level with differences that is to be played.</summary>
public sealed record DifferenceRequest(DifferenceLevelDescriptor Level) : LevelRequest(DifferenceMode.Mode)
{
    public override DifferenceLevelDescriptor Level { get; } = Level;
    public override ContentReference? Picture => Level.Level;
    public override ContentReference? Photo => Level.Preview;
    public override bool HasWidePhoto => true;
    public override bool IsInInterface => true;
    public override string Name => Level.DisplayedName;
}

namespace Code.Daily;

/// <summary>The level of a day. It belongs to that day, even if it is won after midnight.</summary>
public sealed record DailyRequest(GameMode Mode, DailyLevelDescriptor Level, DateOnly Date) : LevelRequest(Mode)
{
    public override DailyLevelDescriptor Level { get; } = Level;
    public override string ID => Level.ID;
    public override ContentReference? Picture => Level.Level;
    public override string Name => "ui_daily_picture";
}

namespace Code.Tutorial;

/// <summary>Tells in which time everything must be found.</summary>
public sealed class TimeDescribeFacade : Component, IModeDescribeFacade
{
    public Button Close { get; set; } = null!;

    public Label Count = null!;

    void Construct(ILevelPack levelPack)
    {
        int seconds = levelPack.GetPack(0).Timer;
        Count.Text = $"{seconds / 60}:{seconds % 60:D2}";
    }
}

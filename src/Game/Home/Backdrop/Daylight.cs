using DayTime = Roamly.Illustration.DayTime;

namespace Code.Airplane;

/// <summary>The hour at home. Whoever stays sees the light change.</summary>
public sealed class Daylight : Component
{
    /// <summary>Frames between two looks at the clock.</summary>
    const int Pause = 600;

    readonly List<Scenery> _scenery = [];

    /// <summary>Raised when there is another light.</summary>
    public event Action? Changed;

    public DayTime Hour { get; private set; } = BackgroundHandler.TimeAt(Time.Today);

    /// <summary>The light that falls on things in the foreground.</summary>
    public Colour Light =>
        Hour switch
        {
            DayTime.Night => Colour.Hex("#959dd2"),
            DayTime.Evening => Colour.Hex("#f8dccb"),
            _ => Colour.White,
        };

    /// <summary>Draws this anew with each new light.</summary>
    public void Follow(Scenery scenery) => _scenery.Add(scenery);

    protected override void OnUpdate()
    {
        if (Time.Frame % Pause != 0 || BackgroundHandler.TimeAt(Time.Today) == Hour)
            return;
        Hour = BackgroundHandler.TimeAt(Time.Today);
        foreach (var scenery in _scenery)
            ChangeAsync(scenery).Forget();
        Changed?.Invoke();
    }

    static async Task ChangeAsync(Scenery scenery)
    {
        await scenery.Prepare();
        if (scenery.Exists())
            scenery.Refresh();
    }
}

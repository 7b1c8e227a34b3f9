namespace Code.Utility;

/// <summary>Shows developers how long frames take, how many things are drawn, and how much memory their pictures need.</summary>
public sealed class RenderingCounter : Component
{
    const int Frames = 30;

    public Label Counter = null!;

    double _busy;

    protected override void OnUpdate()
    {
        _busy += App.Current.Clock.Busy;
        if (Time.Frame % Frames != 0)
            return;
        Counter.Text = $"{_busy / Frames * 1000:0.0} ms | {Visuals.Count()} things | {Memory / 1_000_000:0} MB";
        _busy = 0;
    }

    static IEnumerable<Visual> Visuals => App.Current.World.Scenes.FindAll<Visual>(includeInactive: false);

    /// <summary>Four bytes for each point.</summary>
    static double Memory =>
        App.Current.Renderer.Prints.Memory
        + Visuals
            .OfType<SpriteRenderer>()
            .Select(picture => picture.Sprite?.Texture)
            .OfType<Texture>()
            .Distinct()
            .Sum(texture => 4.0 * texture.Width * texture.Height);
}

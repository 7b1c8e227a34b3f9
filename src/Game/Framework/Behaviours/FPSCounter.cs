using System.Globalization;

namespace Code.Utility;

/// <summary>Shows developers how fast the last frame was, in frames a second.</summary>
public sealed class FPSCounter : Component
{
    public Label Counter = null!;

    protected override void OnUpdate() =>
        Counter.Text = MathF.Round(1 / App.Current.Clock.RealDelta).ToString(CultureInfo.InvariantCulture);
}

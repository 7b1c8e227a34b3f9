namespace Code.UI.ModeChoose;

/// <summary>Tells statistics that players look at the choice.</summary>
public sealed class ModeChooseAnalytic : IInitializable, IDisposable
{
    public void Initialize() => PelloqManager.Instance.Tracking.Track(Path.Analytic.Event.ModeChooseStart);

    public void Dispose() => PelloqManager.Instance.Tracking.Track(Path.Analytic.Event.ModeChooseExit);
}

namespace Code.Airplane;

/// <summary>Sends a boat away from where this shows, as long as it does.</summary>
public sealed class Berth : Component
{
    Background _view = null!;

    public void Construct(Background view) => (_view = view).IsBerthTaken = true;

    /// <summary>If the whole scene goes, there is no boat left to come back.</summary>
    protected override void OnDestroyed() => _view?.IsBerthTaken = false;
}

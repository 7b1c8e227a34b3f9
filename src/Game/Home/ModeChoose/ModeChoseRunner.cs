using Code.Airplane;

namespace Code.UI.ModeChoose;

/// <summary>Plays a place in a mode that remembers on its own what was found there.</summary>
/// <param name="request">What is played, or none if the place does not have it.</param>
/// <param name="name">What statistics call the mode.</param>
public abstract class ModeChoseRunner(PlaceRequest? request, string name, IProgress progress, ILevelLoader loader)
    : IModeChoseRunner
{
    public bool IsEnabled() => request != null;

    public bool IsComplete() => Record is { } record && record.Loop >= request!.Loop;

    public (int Found, int All) GetProgress()
    {
        int all = CountIn(request!);
        return (IsComplete() ? all : Math.Min(all, Record?.FindItem.Count ?? 0), all);
    }

    public void Play(Action cancel)
    {
        var choice = new Dictionary<string, object> { ["mode"] = name, [Path.Analytic.Parameter.Level] = request!.Iter };
        PelloqManager.Instance.Tracking.Track(Path.Analytic.Event.PlayIntent, Json.Write(choice));
        loader.Play(request, null, cancel);
    }

    protected abstract int CountIn(PlaceRequest request);

    ProgressData? Record => progress.TryGetData(request!.ID, out var record) ? record : null;
}

/// <summary>As a whole, even if the configuration divides the journey into stages.</summary>
public sealed class RoamlyModeChoseRunner(int iter, CoreConfig order, IProgress progress, ILevelPack packs, ILevelLoader loader)
    : ModeChoseRunner(order.Beside(iter, JourneyMode.Mode), "roamly", progress, loader)
{
    protected override int CountIn(PlaceRequest request) => packs.GetPack(request.Iter).CountIn(request.Level);
}

public sealed class DoubleModeElement(
    int iter,
    CoreConfig order,
    GameModes modes,
    IDoubleProgress progress,
    ILevelPack packs,
    ILevelLoader loader
) : ModeChoseRunner(order.Beside(iter, modes.For(Airplane.Mode.Double)), "double", progress, loader)
{
    protected override int CountIn(PlaceRequest request) => packs.GetPack(request.Iter).CountInPairs;
}

public sealed class BlackAndWhiteModeElement(
    int iter,
    CoreConfig order,
    GameModes modes,
    IBWProgress progress,
    ILevelPack packs,
    ILevelLoader loader
) : ModeChoseRunner(order.Beside(iter, modes.For(Airplane.Mode.BW)), "black_and_white", progress, loader)
{
    protected override int CountIn(PlaceRequest request) => packs.GetPack(request.Iter).CountIn(request.Level);
}

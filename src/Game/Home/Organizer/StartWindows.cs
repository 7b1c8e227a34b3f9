namespace Code.Airplane;

/// <summary>All windows that may open by themselves, with their rules, in the order in which they come.</summary>
public sealed class StartWindows
{
    readonly List<(Window Window, OfferData Rules)> _all = [];

    StartWindows(params IEnumerable<OfferDataHandler?> records)
    {
        foreach (var (window, rules) in records.SelectMany(record => record?.Offers ?? []))
            if (Find(window) == null)
                _all.Add((window, rules));
    }

    public static StartWindows Read() =>
        new(
            AppHost.RemoteConfig.Get<OfferDataHandler>(Path.RemoteConfig.Keys.TutorialMetaWindows),
            AppHost.RemoteConfig.Get<OfferDataHandler>(Path.RemoteConfig.Keys.OfferData)
        );

    /// <summary>None if the window never opens by itself.</summary>
    public OfferData? Find(Window window) => _all.Find(one => one.Window == window).Rules;

    public int PlaceOf(Window window) => _all.FindIndex(one => one.Window == window);
}

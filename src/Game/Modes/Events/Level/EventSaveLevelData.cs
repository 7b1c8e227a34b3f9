namespace Code.UI.Event;

/// <summary>Saves levels of events. A win is written at once, and leaves the journey as it is.</summary>
public sealed class EventSaveLevelData(
    IEventProgress progress,
    IPrefs prefs,
    MetaConfig metaConfig,
    CoreConfig order,
    PlaceRequest request
) : SideSaveLevelData(progress, prefs, metaConfig, order, request);

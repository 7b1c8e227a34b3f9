namespace Code.Core;

/// <summary>Saves levels of pairs that are played beside the journey.</summary>
public sealed class DoubleSaveLevelData(
    IDoubleProgress progress,
    IPrefs prefs,
    MetaConfig metaConfig,
    CoreConfig order,
    PlaceRequest request
) : SideSaveLevelData(progress, prefs, metaConfig, order, request);

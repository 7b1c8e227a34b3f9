namespace Code.Core;

/// <summary>
/// Saves levels that are played beside the journey. A win opens no other place, and leads home to where the journey goes on.
/// </summary>
public sealed class SideSaveLevelData(
    IProgress progress,
    IPrefs prefs,
    MetaConfig metaConfig,
    CoreConfig order,
    PlaceRequest request
) : SaveLevelData(progress, prefs, metaConfig, order, request)
{
    readonly IProgress _progress = progress;
    readonly IPrefs _prefs = prefs;
    readonly PlaceRequest _request = request;

    protected override void UpdateProgress()
    {
        SetCompleteCurrentLevel(_progress.GetData(_request.ID));
        _prefs.ClearMetaIter();
        _progress.SaveProgress();
    }
}

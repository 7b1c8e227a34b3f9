using Code.Data;
using Code.Logic;
using Code.Menu;

namespace Code.Core;

/// <summary>Saves levels of pairs that are played beside the journey. A win opens no other place.</summary>
public sealed class DoubleSaveLevelData(
    IDoubleProgress progress,
    IPrefs prefs,
    MetaConfig metaConfig,
    CoreConfig order,
    PlaceRequest request
) : SaveLevelData(progress, prefs, metaConfig, order, request, isCompleteAnimation: false)
{
    readonly PlaceRequest _request = request;

    protected override void UpdateProgress()
    {
        SetCompleteCurrentLevel(progress.GetData(_request.ID));
        progress.SaveProgress();
    }
}

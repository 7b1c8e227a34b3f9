namespace Code.Bootstrap;

/// <summary>
/// Tells the player what they must know of their saves: once that nothing can be written, at the start that a damaged file has
/// taken them back, and after an update that things they had found are no longer there.
/// </summary>
public sealed class SaveWatch(
    IGlobalWindowFactory windows,
    IScene scene,
    LoaderCurtainAnimator curtain,
    SavedFinds finds,
    Container container
) : ITickable
{
    /// <summary>
    /// Seconds after which it is no passing trouble, such as a file that somebody else reads, and after which the first screen is
    /// there.
    /// </summary>
    const float Patience = 3;

    /// <summary>With less room than this, in bytes, the disk is full.</summary>
    const long Full = 1 << 20;

    float _failing,
        _played,
        _changed;
    bool _isTold;

    static Store Store => App.Current.Store;

    public void Tick()
    {
        // A change of scenes would stop a window that is just opening.
        if (scene.Active == null || curtain.State != LoaderCurtainAnimator.AnimatorState.Wait)
            return;
        float before = _played;
        _played += Time.Delta;
        if (before < Patience && _played >= Patience && Store.Origin != StoreOrigin.Whole)
            windows.Ask(Store.Origin == StoreOrigin.Copy ? SaveDialogs.FromCopy : SaveDialogs.Lost, container);
        _changed = finds.AreLost ? _changed + Time.Delta : 0;
        if (_changed > Patience)
        {
            finds.AreLost = false;
            windows.Ask(SaveDialogs.OtherThings, container);
        }
        _failing = Store.IsFailing ? _failing + Time.Delta : 0;
        if (_failing > Patience && !_isTold)
            Ask();
        _isTold &= Store.IsFailing;
    }

    void Ask()
    {
        _isTold = true;
        bool isFull = Computer.FreeSpace(App.Current.DataFolder) < Full;
        windows
            .Ask(isFull ? SaveDialogs.FullDisk : SaveDialogs.NoAccess, container)
            .SetAcceptCallback(() =>
            {
                if (!Store.Save())
                    Ask();
            });
    }
}

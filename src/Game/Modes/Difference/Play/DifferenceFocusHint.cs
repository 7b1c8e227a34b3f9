namespace Code.Difference;

/// <summary>
/// The magnifier: both pictures draw back until all is seen, and one difference glimmers until it is tapped. Nothing else can be
/// found meanwhile, and misses cost nothing.
/// </summary>
public sealed class DifferenceFocusHint(
    IDifferenceClickHandler clicks,
    IDifferenceItemsProvider provider,
    IDifferenceCameraController camera,
    ICameraAnimator animator,
    IDifferenceItems items,
    ISound sound,
    DifferenceFocusHint.Settings settings
) : IHint, IDisposable
{
    static readonly ContentReference Sound = new("sounds/hint_magnifier");

    SceneObject? _focus;
    DifferenceItem? _target;

    public bool IsActive => _target != null;

    public void Use()
    {
        items.OnItemFound += Release;
        _target = provider.GetActiveItem()[0];
        _target.PlayShine();
        SwitchOthers(false);
        clicks.DeactivateErrorHandling();
        camera.DeactivateMoving();
        animator.FullZoomOut(settings.Delta);
        sound.Play(Sound);
        _focus = settings.Focus.Create(_target.Transform);
    }

    public void Dispose()
    {
        _target = null;
        items.OnItemFound -= Release;
    }

    void Release(DifferenceItem found)
    {
        items.OnItemFound -= Release;
        _target!.StopShine();
        _target = null;
        SwitchOthers(true);
        clicks.ActivateErrorHandling();
        camera.ActivateMoving();
        animator.Stop();
        _focus!.Destroy();
    }

    void SwitchOthers(bool on)
    {
        foreach (var item in provider.GetActiveItem())
            if (item != _target)
                item.BoxCollider.Enabled = on;
    }

    public sealed class Settings
    {
        public Template Focus = DifferenceRing.Focus;

        /// <summary>How fast the pictures draw back: the share by which the view grows in a second.</summary>
        public float Delta = 2;
    }
}

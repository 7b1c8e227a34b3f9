namespace Code.Airplane;

/// <summary>The medals of a finished place: one for each mode in which everything was found.</summary>
public sealed class MedalTabController : Component, IMedalAnimation
{
    const float Size = 84;

    AdditionalModes _modes = null!;
    ICompleteReader _main = null!;
    IDoubleProgress _double = null!;
    IBWProgress _grey = null!;
    CoreConfig _order = null!;
    int _iter;

    public MedalModeElement ClassicElement = null!,
        DoubleElement = null!,
        BWElement = null!;

    public void Construct(
        AdditionalModes modes,
        ICompleteReader main,
        IDoubleProgress pairs,
        IBWProgress grey,
        CoreConfig order
    ) => (_modes, _main, _double, _grey, _order) = (modes, main, pairs, grey, order);

    public void Configure(int iter)
    {
        _iter = iter;
        Object.IsActive = _modes.AreAt(iter) && _main.IsCompleted(iter);
        DoubleElement.SetActive(IsComplete(_double));
        BWElement.SetActive(IsComplete(_grey));
    }

    public void InvokeMedalAnimation()
    {
        if (_modes.AreAt(_iter))
            ClassicElement.PlayEnableAnimation();
    }

    /// <summary>A paper tab with its lower left corner at this point.</summary>
    public static MedalTabController Build(SceneObject on, float left, float bottom)
    {
        Place place = (left, bottom - Size * 1.42f, Size * 3.62f, Size * 1.42f);
        var tab = on.Image(Art.Panel.Row with { Corner = 30, Drop = 8, Line = 5.5f }, place);
        tab.TakesHits = false;
        return tab.Object.Add<MedalTabController>(medals =>
            (medals.ClassicElement, medals.DoubleElement, medals.BWElement) = (
                Medal(tab.Object, place, Art.Mode.Classic),
                Medal(tab.Object, place, Art.Mode.Double),
                Medal(tab.Object, place, Art.Mode.BlackAndWhite)
            )
        );
    }

    static MedalModeElement Medal(SceneObject tab, Place place, Art.Mode mode)
    {
        var look = new Art.Medal(mode);
        float x = place.Left + Size * (.74f + (int)mode * 1.07f),
            y = place.MidY - 2;
        var empty = tab.Image(look, x, y, Size);
        (empty.State, empty.TakesHits) = (ArtState.Disabled, false);
        var front = empty.Object.Image(look, x, y, Size);
        front.TakesHits = false;
        return empty.Object.Add<MedalModeElement>(medal => medal.Front = front.Object);
    }

    bool IsComplete(IProgress progress) =>
        progress.TryGetData(_order.GetLevel(_iter).ID, out var record) && record.Loop >= _order.CalculateLoop(_iter);
}

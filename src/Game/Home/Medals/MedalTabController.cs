namespace Code.Airplane;

/// <summary>The medals of a finished place: one for each mode in which everything was found.</summary>
public sealed class MedalTabController : Component, IMedalAnimation
{
    const float Size = 84;

    static readonly Art.Mode[] Looks = [Art.Mode.Classic, Art.Mode.Double, Art.Mode.BlackAndWhite];

    AdditionalModes _modes = null!;
    PlaceForms _forms = null!;
    int _iter;

    public MedalModeElement ClassicElement = null!,
        DoubleElement = null!,
        BWElement = null!;

    public void Construct(AdditionalModes modes, PlaceForms forms) => (_modes, _forms) = (modes, forms);

    public void Configure(int iter)
    {
        _iter = iter;
        var forms = _forms.At(iter);
        Object.IsActive = _modes.AreOpen && forms[0].IsWon;
        foreach (var look in Looks)
        {
            var form = forms.FirstOrDefault(form => form.Look == look);
            MedalOf(look).Object.IsActive = form != null;
            MedalOf(look).SetActive(form?.IsWon == true);
        }
    }

    /// <summary>The medal of the form in which the journey visits the place.</summary>
    public void InvokeMedalAnimation()
    {
        if (_modes.AreOpen)
            MedalOf(_forms.At(_iter)[0].Look).PlayEnableAnimation();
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

    MedalModeElement MedalOf(Art.Mode look) =>
        look switch
        {
            Art.Mode.Double => DoubleElement,
            Art.Mode.BlackAndWhite => BWElement,
            _ => ClassicElement,
        };
}

namespace Code.Core;

/// <summary>A hint button, and the clock that runs on it while a timed hint is at work.</summary>
public sealed class HintButtonFacade : Component
{
    public HintLook Look = null!;

    /// <summary>Lies over the button.</summary>
    public SceneObject Clock = null!;

    /// <summary>Fills up as the time passes.</summary>
    public Image Progress = null!;

    public Label Timer = null!;

    public static HintButtonFacade Build(SceneObject on, Art.Icon icon, Place place)
    {
        var look = on.Hint(icon, place, 0);
        return look.Object.Add<HintButtonFacade>(facade =>
        {
            facade.Look = look;
            facade.Clock = look.Face.Object.Group("Clock", place);
            facade.Clock.Transform.MoveToBack();
            facade.Clock.Image(new Art.RoundButton(), place).State = ArtState.Disabled;
            facade.Progress = facade.Clock.Image(new Art.RoundButton { Colour = Art.Palette.Sun }, place);
            facade.Progress.FillWay = FillWay.Clock;
            facade.Timer = facade.Clock.Label(Words.Plain(""), place.MidX, place.MidY - 6, 48, room: place.Width * .8f);
            facade.Clock.IsActive = false;
        });
    }
}

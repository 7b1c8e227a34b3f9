using Code.Airplane;
using Code.UI.Event.Football;

namespace Code.Modes.Events;

/// <summary>
/// How the buttons of events look: round beside the place that is played next, or a row above a list of places.
/// </summary>
/// <param name="Name">The text that names the event.</param>
/// <param name="Levels">All of its levels.</param>
sealed record SeasonButton(string Name, Art.Icon Icon, string[] Levels)
{
    /// <summary>Of the round one.</summary>
    public const float Width = 164;

    /// <summary>Adds what the button does.</summary>
    public required Func<SceneObject, EventButton> Act { get; init; }

    public Template Round(string key) => new(key, BuildRound);

    public Template Row(string key) => new(key, BuildRow);

    void BuildRound(SceneObject root)
    {
        Sheet.AsPart(root, Width, Width);
        root.Add<Berth>();
        Place box = (0, 0, Width, Width),
            time = Art.SeasonButton.TimeAt(box);
        var look = new Art.SeasonButton(0);
        var button = root.Button(look, box);
        var face = button.Object.Get<ButtonLook>()!.Face;
        face.Object.Image(Icon, look.Inside(box));
        face.Object.Image(new Art.AmountPill(), time);
        var left = face.Object.Label(Words.Plain(""), time.Inset(12, 0), 34, colour: Art.Palette.Cream);
        Connect(root, button, left, done => face.Art = new Drawn(new Art.SeasonButton(done)));
    }

    void BuildRow(SceneObject root)
    {
        Place box = (0, 0, 1008, 118);
        Sheet.AsPart(root, box.Width, box.Height);
        var yellow = Roamly.Illustration.Tint.Mix(Art.Palette.Sun, Art.Palette.PaperLight, .55f);
        var button = root.Button(Art.Panel.Row with { Face = yellow }, box);
        var face = button.Object.Get<ButtonLook>()!.Face.Object;
        face.Image(Icon, 76, box.MidY - 2, 96);
        face.Label(Name, 148, 40, 44, align: TextAlign.Left, room: 500);
        var bar = face.Bar((148, 70, 400, 28), 0);
        Place time = Place.Around(box.Right - 190, box.MidY - 2, 190, 56);
        face.Image(new Art.AmountPill(), time);
        face.Image(Art.Signs.Right with { Bare = true, Colour = Art.Palette.InkSoft }, box.Right - 54, box.MidY - 2, 76);
        Connect(
            root,
            button,
            face.Label(Words.Plain(""), time.Inset(15, 0), 40, colour: Art.Palette.Cream),
            done => bar.Value = done
        );
    }

    void Connect(SceneObject root, Button button, Label left, Action<float> progress)
    {
        var act = Act(root);
        (act.Button, act.LevelIDs, act.Progress) = (button, Levels, progress);
        var timer = left.Object.Add<TimerFacade>(timer => (timer.Timer, timer.FormatDayKey) = (left, "ui_time_left"));
        timer.TimeOut += act.EndEvent;
        root.Add<TemplateContext>();
    }
}

using Code.Airplane;
using Code.UI.Event.Football;

namespace Code.Modes.Events;

/// <summary>How the buttons of events look: round beside the place that is played next, or a row above a list of places.</summary>
/// <param name="Name">The text that names the event.</param>
/// <param name="Levels">All of its levels.</param>
sealed record SeasonButton(string Name, Art.Icon Icon, IReadOnlyList<string> Levels)
{
    /// <summary>Of the round one.</summary>
    public const float Width = 164;

    const float RowWidth = 1008,
        RowHeight = 118;

    /// <summary>Adds what the button does.</summary>
    public required Func<SceneObject, EventButton> Act { get; init; }

    public Template Round(string key) =>
        new(
            key,
            root =>
            {
                Sheet.AsPart(root, Width, Width);
                root.Add<Berth>();
                Place box = (0, 0, Width, Width),
                    time = Art.SeasonButton.TimeAt(box);
                var look = new Art.SeasonButton(0);
                var button = root.Button(look, box);
                var face = button.Object.Get<ButtonLook>()!.Face;
                face.Object.Image(Icon, look.Inside(box)).TakesHits = false;
                face.Object.Image(new Art.AmountPill(), time).TakesHits = false;
                Connect(
                    root,
                    button,
                    done => face.Art = new Drawn(new Art.SeasonButton(done)),
                    face.Object.Label(Words.Plain(""), time.MidX, time.MidY - 1, 34, colour: Art.Palette.Cream, room: time.Width - 24)
                );
            },
            rectangle: true
        );

    public Template Row(string key) =>
        new(
            key,
            root =>
            {
                Sheet.AsPart(root, RowWidth, RowHeight);
                Place box = (0, 0, RowWidth, RowHeight);
                var yellow = Roamly.Illustration.Tint.Mix(Art.Palette.Sun, Art.Palette.PaperLight, .55f);
                var button = root.Button(Art.Panel.Row with { Face = yellow }, box);
                var face = button.Object.Get<ButtonLook>()!.Face.Object;
                face.Image(Icon, 76, box.MidY - 2, 96);
                face.Label(Name, 148, 40, 44, align: TextAlign.Left, room: 500);
                var bar = face.Bar((148, 70, 400, 28), 0);
                face.Image(new Art.AmountPill(), Place.Around(box.Right - 190, box.MidY - 2, 190, 56));
                face.Image(Art.Signs.Right with { Bare = true, Colour = Art.Palette.InkSoft }, box.Right - 54, box.MidY - 2, 76);
                var left = face.Label(Words.Plain(""), box.Right - 190, box.MidY - 3, 40, colour: Art.Palette.Cream, room: 160);
                Connect(root, button, done => bar.Value = done, left);
            },
            rectangle: true
        );

    void Connect(SceneObject root, Button button, Action<float> progress, Label left)
    {
        var act = Act(root);
        (act.Button, act.LevelIDs, act.Progress) = (button, [.. Levels], progress);
        var timer = left.Object.Add<TimerFacade>(timer => (timer.Timer, timer.FormatDayKey) = (left, "ui_time_left"));
        timer.TimeOut += act.EndEvent;
        root.Add<TemplateContext>();
    }
}

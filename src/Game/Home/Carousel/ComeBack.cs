namespace Code.Airplane;

static class ComeBack
{
    const float Time = .3f;

    /// <summary>Hides something while the player only watches, and lets it pop up afterwards.</summary>
    public static ClipPlayer ComesBack(this SceneObject buttons, Action end) =>
        buttons.Transform.Parent!.Object.Add<ClipPlayer>(player =>
            player.Clip = new Clip()
                .Show(buttons, (0, false), (.01f, true))
                .Scale(buttons.Transform, (0, .6f), (Time, 1, Ease.Back))
                .Call(Time, end)
        );
}

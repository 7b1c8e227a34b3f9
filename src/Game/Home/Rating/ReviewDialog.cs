namespace Code.Airplane;

/// <summary>
/// Asks for a few kind words when the publisher's services want some. Who is willing gets to the page for them.
/// </summary>
public sealed class ReviewDialog(IGlobalWindowFactory windows, Container container) : IInitializable, IDisposable
{
    public static readonly Template Template = new("windows/rate", Build);

    public void Initialize() => PelloqManager.Instance.ReviewRequested += Ask;

    public void Dispose() => PelloqManager.Instance.ReviewRequested -= Ask;

    void Ask() =>
        windows
            .Ask(Template, container)
            .SetAcceptCallback(static () => App.Current.Computer.Open(PelloqManager.Instance.Pages.Rating).Forget());

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((100, 520, 880, 930), "ui_rate_title", Art.Palette.Sun, Art.Palette.Coral, close: false);
        var sheet = popUp.Window.Object;
        for (int i = 0; i < 5; i++)
            Star(sheet, i);
        sheet.Image(new Art.Thing("Cat"), 540, 940, 240);
        sheet.Label("ui_rate_why", Place.Around(540, 1140, 770, 200), 45, Art.Role.SemiBold, paragraph: true);
        TroubleDialogs.Answer(root, popUp, "ui_later", "ui_rate", 1264);
    }

    /// <summary>On an arc, and one after the other.</summary>
    static void Star(SceneObject sheet, int place)
    {
        float away = place - 2;
        var star = sheet.Image(Art.Icons.Star, 540 + away * 132, 742 + away * away * 22, 128 - MathF.Abs(away) * 12);
        star.Transform.LocalAngle = -away * 9;
        star.Transform.ScaleTo(1, .3f).From(Vector3.Zero).With(Ease.Back).Delay(.2f + place * .08f);
    }
}

using Code.UI.ModeChoose;

namespace Code.Tutorial;

/// <summary>The windows that introduce other ways to play a place that the player knows.</summary>
static class ModeIntroTemplates
{
    const float Land = .18f,
        Wait = .45f;

    static readonly Place Frame = (100, 430, 880, 1080);

    public static readonly Template Double = new("windows/intro_pairs", static root => BuildWindow(root, Art.Mode.Double)),
        Grey = new("windows/intro_grey", static root => BuildWindow(root, Art.Mode.BlackAndWhite)),
        View = new("windows/intro_modes", BuildView);

    static void BuildWindow(SceneObject root, Art.Mode mode)
    {
        var popUp = root.PopUp(Frame, TitleOf(mode), Art.Medal.ColourOf(mode), Art.Palette.Coral);
        var window = Fill(popUp.Window, mode, "ui_show_me");
        window.PopUp = popUp;
        popUp.PressBeside(window.Close);
    }

    static string TitleOf(Art.Mode mode) => ModeElement.Of(mode).ModeName;

    static ModeIntroWindow Fill(WindowLook look, Art.Mode mode, string button)
    {
        var sheet = look.Object;
        var card = sheet.Group("Photo", Place.Around(540, 810, 600, 500));
        card.Transform.LocalAngle = 2.5f;
        card.Image(Art.Panel.Card with { Corner = 26 }, Place.Around(540, 826, 600, 500));
        var mat = new Art.PhotoFrame { Mat = Art.Medal.ColourOf(mode), Width = 12 };
        var photo = PlacePhoto.Build(card, mat, Place.Around(540, 806, 548, 408));
        var medal = sheet.Image(new Art.Medal(mode), 812, 1010, 170);
        return sheet.Add<ModeIntroWindow>(window =>
        {
            (window.Photo, window.IsGrey, window.Close) = (photo, mode == Art.Mode.BlackAndWhite, look.Close!);
            window.Continue = sheet.Ending(Frame, TitleOf(mode) + "_why", button);
            window.StartAnimation = medal.Object.Add<ClipPlayer>(player =>
                player.Clip = new Clip()
                    .Scale(medal.Transform, (0, 1.8f), (Wait, 1.8f), (Wait + Land, 1, Ease.In))
                    .Fade(medal, (0, 0), (Wait, 0), (Wait + Land / 2, 1))
            );
        });
    }

    static void BuildView(SceneObject root)
    {
        const float dots = 1600,
            pitch = 76;
        Art.Mode[] modes = [Art.Mode.Double, Art.Mode.BlackAndWhite];
        Sheet.AsScreen(root);
        var group = root.Add<CanvasGroup>();
        root.Dusk();
        var list = root.Layer("Pages").Layer("List");
        var pages = modes.Select((mode, i) => Page(list, mode, i < modes.Length - 1 ? "ui_continue" : "ui_ok")).ToArray();
        var points = modes
            .Select((_, i) => ScrollPoint.Build(root, i, 540 + (i - (modes.Length - 1) / 2f) * pitch, dots))
            .ToArray();
        root.Add<ModeIntroView>(view =>
        {
            (view.List, view.IntroWindows, view.Points) = (list.Rect, pages, points);
            view.Animation = root.Add<ClipPlayer>(player =>
                player.Clip = new Clip().Fade(group, (0, 1), (.16f, 0, Ease.In)).Call(.16f, view.CloseAnimation)
            );
        });
    }

    static ModeIntroWindow Page(SceneObject list, Art.Mode mode, string button)
    {
        var page = new SceneObject("Page", list.Transform);
        Sheet.AsPart(page, Art.Vista.Column, Screen.Height);
        return Fill(page.Window(Frame, TitleOf(mode), Art.Medal.ColourOf(mode), Art.Palette.Coral), mode, button);
    }
}

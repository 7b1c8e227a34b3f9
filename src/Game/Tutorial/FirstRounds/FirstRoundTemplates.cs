using Code.UI.ModeChoose;

namespace Code.Tutorial;

/// <summary>The windows around the first finds of a new way to play.</summary>
static class FirstRoundTemplates
{
    static readonly Place Frame = (120, 520, 840, 900);

    public static readonly Template HelloPairs = new("windows/hello_pairs", BuildPairs),
        HelloGrey = new("windows/hello_grey", BuildGrey),
        PraisePairs = new("windows/praise_pairs", static root => BuildPraise(root, "ui_perfect_pair", things: 2)),
        PraiseGrey = new("windows/praise_grey", static root => BuildPraise(root, "ui_sharp_eyes", things: 1));

    static void BuildPairs(SceneObject root)
    {
        var sheet = BuildGreeting(root, ModeElement.Of(Art.Mode.Double).ModeName, "ui_then_its_twin", Art.Palette.Sky);
        root.Get<GreetingFacade>()!.Photos = [Snapshot.Build(sheet, 366, 830, 5), Snapshot.Build(sheet, 714, 830, -4)];
        sheet.Image(Art.Icons.Twins, 540, 960, 130);
    }

    static void BuildGrey(SceneObject root)
    {
        var sheet = BuildGreeting(root, "ui_old_photo", "ui_old_photo_why", Art.Palette.InkSoft);
        sheet.Image(new Art.Cell(), 340, 830, 230);
        var thing = sheet.Group("Thing", Place.Around(340, 830, 180, 180)).Add<Image>();
        thing.Fit = ImageFit.Inside;
        sheet.Image(Art.Signs.Right with { Bare = true, Colour = Art.Palette.InkSoft }, 520, 830, 100);
        var greeting = root.Get<GreetingFacade>()!;
        (greeting.Thing, greeting.Photos) = (thing, [Snapshot.Build(sheet, 724, 830, -4)]);
    }

    /// <summary>It waits for the curtain. There is one way on, and every key and press takes it.</summary>
    static SceneObject BuildGreeting(SceneObject root, string title, string why, SkiaSharp.SKColor stripes)
    {
        var popUp = root.PopUp(Frame, title, stripes, Art.Palette.Coral, close: false);
        popUp.IsWaiting = true;
        var sheet = popUp.Window.Object;
        var dialog = root.Add<DialogFacade>(dialog =>
            (dialog.PopUp, dialog.Accept) = (popUp, sheet.Ending(Frame, why, "ui_show_me"))
        );
        popUp.LeadsOn(dialog.Accept!);
        root.Add<GreetingFacade>();
        root.Add<TemplateContext>(context => context.Installers = [new DialogInstaller(dialog)]);
        return sheet;
    }

    static void BuildPraise(SceneObject root, string words, int things)
    {
        Sheet.AsScreen(root);
        var group = root.Add<CanvasGroup>(static group => group.TakesHits = false);
        var found = Enumerable.Range(0, things).Select(i => Found(root, 2 * i - things + 1)).ToArray();
        Place place = Place.Around(540, 380, 900, 150);
        root.Group("Words", place)
            .Add<Cheer>(cheer => (cheer.TextId, cheer.Place, cheer.Letters, cheer.Bend) = (words, place, 112, 36));
        root.Add<PraiseFacade>(praise => (praise.Group, praise.Things) = (group, found));
    }

    /// <param name="side">Where it is: -1 is on the left.</param>
    static Image Found(SceneObject root, int side)
    {
        float x = 540 + side * 128;
        var puff = root.Image(new Art.Puff(), x, 580, 300).Object;
        var thing = puff.Group("Thing", Place.Around(x, 572, 140, 140)).Add<Image>();
        thing.Fit = ImageFit.Inside;
        thing.Transform.LocalAngle = -side * 6;
        puff.Add<SimpleScaleInfo>(static pop => pop.Duration = .3f);
        return thing;
    }
}

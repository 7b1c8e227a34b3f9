using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.UI;

/// <summary>What a player without lives or time sees: an offer, or on the first trips a gift.</summary>
static class NoLifeWindows
{
    public static readonly Template Offer =
            new(
                "windows/no_lives",
                static root =>
                    BuildOffer(
                        root,
                        "ui_out_of_lives",
                        "ui_more_tries",
                        Art.Icons.HeartBroken,
                        Path.Ads.Placements.Rewarded.MoreLifeCore
                    )
                        .Object.Add<NoLifeDescription>(words =>
                            (words.Description, words.Lives) = (words.Object.Get<ButtonLook>()!.Label!, Given(Keys.AddLifeAtCore))
                        )
            ),
        TimeOffer =
            new(
                "windows/no_time",
                static root =>
                    BuildOffer(root, "ui_out_of_time", "ui_more_time", Art.Icons.Timer, Path.Ads.Placements.Rewarded.MoreTimeCore)
                        .Object.Add<TimeOutDescription>(words =>
                            (words.Description, words.Seconds) = (
                                words.Object.Get<ButtonLook>()!.Label!,
                                Given(Keys.AddTimeAtCore)
                            )
                        )
            ),
        Gift = new("windows/endless_lives", BuildGift);

    static int Given(string key) => AppHost.RemoteConfig.Get<int>(key);

    /// <returns>The button that shows a clip. It still wants its words.</returns>
    static Button BuildOffer(SceneObject root, string title, string question, Art.Icon icon, string placement)
    {
        var popUp = root.PopUp((80, 480, 920, 1040), title, Art.Palette.Plum, Art.Palette.Coral, close: false);
        (popUp.OpenClip, popUp.IsSudden) = (new("sounds/life_lost"), true);
        var sheet = popUp.Window.Object;
        foreach (int side in (int[])[-1, 1])
            Gone(sheet, icon, 540 + side * 190, 750, 120).Transform.LocalAngle = -side * 8;
        Gone(sheet, icon, 540, 730, 170);
        Progress(sheet, question);
        var view = root.Add<CoreNoLifeView>(view =>
        {
            (view.PopUp, view.Placement) = (popUp, placement);
            view.MoreLife = sheet.Button(new Art.Button(), (150, 1170, 780, 146), Words.Plain("+"), 60, Art.Icons.Video, 92);
            view.Exit = sheet.Button((230, 1332, 620, 146));
        });
        var exit = view.Exit.Object;
        exit.Label("ui_start_over_later", 540, 1378, 42, Art.Role.Bold, Art.Palette.InkSoft, room: 700);
        exit.Image(new Art.Seam(), (392, 1406, 296, 5)).TakesHits = false;
        exit.Label("ui_things_go_back", 540, 1450, 34, Art.Role.Regular, Art.Palette.InkSoft, room: 800);
        root.Add<TemplateContext>(context => context.Installers = [new Choice(view)]);
        return view.MoreLife;
    }

    static Image Gone(SceneObject sheet, Art.Icon icon, float x, float y, float size)
    {
        var image = sheet.Image(icon, x, y, size);
        image.State = ArtState.Disabled;
        return image;
    }

    static void Progress(SceneObject sheet, string question)
    {
        Place bar = (170, 1066, 740, 56);
        sheet.Add<CoreNoLifeProgress>(progress =>
        {
            progress.Question = question;
            progress.Heading = sheet.Label(Words.Plain(""), 540, 878, 64, room: 800);
            progress.Left = sheet.Label(Words.Plain(""), 540, 946, 40, Art.Role.SemiBold, Art.Palette.InkSoft, room: 800);
            progress.AddBar(bar);
        });
        sheet.Image(Art.Icons.Gift, bar.Right - 4, bar.MidY - 6, 104);
    }

    static void BuildGift(SceneObject root)
    {
        var popUp = root.PopUp((100, 560, 880, 820), "ui_out_of_lives", Art.Palette.Plum, Art.Palette.Coral, close: false);
        var sheet = popUp.Window.Object;
        sheet.Image(new Art.Rays(), 540, 830, 460);
        sheet.Image(Art.Icons.Heart, 540, 830, 260);
        sheet.Image(Art.Signs.Endless, 540, 824, 150);
        sheet.Label("ui_endless_lives", Place.Around(540, 1048, 760, 150), 45, Art.Role.SemiBold, paragraph: true);
        var dialog = root.Add<DialogFacade>(dialog =>
            (dialog.PopUp, dialog.Close) = (popUp, sheet.Button(new Art.Button(), (230, 1170, 620, 146), "ui_search_on", 60))
        );
        root.Add<TemplateContext>(context => context.Installers = [new DialogInstaller(dialog)]);
    }

    sealed class Choice(CoreNoLifeView view) : InstallerBase
    {
        public override void InstallBindings() => Container.BindInstance<IDialog>(view);
    }
}

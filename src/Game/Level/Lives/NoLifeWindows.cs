using Code.Data;
using Code.Installer;
using Code.UI.Element;
using Code.UI.Windows;
using Mirvane.Foundation;
using Mirvane.Foundation.RemoteConfig;

namespace Code.UI;

/// <summary>What a player without lives sees: an offer, or on the first trips a gift.</summary>
static class NoLifeWindows
{
    public static readonly Template Offer = new("windows/no_lives", BuildOffer),
        Gift = new("windows/endless_lives", BuildGift);

    static void BuildOffer(SceneObject root)
    {
        var popUp = root.PopUp((80, 520, 920, 960), "ui_out_of_lives", Art.Palette.Plum, Art.Palette.Coral, close: false);
        var sheet = popUp.Window.Object;
        sheet.Image(Art.Icons.HeartBroken, 350, 790, 120).Transform.LocalAngle = 8;
        sheet.Image(Art.Icons.HeartBroken, 540, 770, 170);
        sheet.Image(Art.Icons.HeartBroken, 730, 790, 120).Transform.LocalAngle = -8;
        sheet.Label("ui_so_close", 540, 918, 64);
        Progress(sheet);
        var view = root.Add<CoreNoLifeView>(view =>
        {
            view.PopUp = popUp;
            view.MoreLife = sheet.Button(new Art.Button(), (150, 1216, 780, 146), Words.Plain("+"), 60, Art.Icons.Video, 92);
            view.Exit = sheet.Button((330, 1372, 420, 92));
        });
        sheet.Add<NoLifeDescription>(words =>
        {
            words.Description = view.MoreLife.Object.Get<ButtonLook>()!.Label!;
            words.Lives = AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.AddLifeAtCore);
        });
        sheet.Label("ui_leave_level", 540, 1418, 42, Art.Role.Bold, Art.Palette.InkSoft, room: 700);
        sheet.Image(new Art.Seam(), (392, 1446, 296, 5)).TakesHits = false;
        root.Add<TemplateContext>(context => context.Installers = [new Choice(view)]);
    }

    static void Progress(SceneObject sheet)
    {
        Place bar = (170, 1112, 740, 56);
        sheet.Add<CoreNoLifeProgress>(progress =>
        {
            progress.Left = sheet.Label(Words.Plain(""), 540, 986, 40, Art.Role.SemiBold, Art.Palette.InkSoft, room: 800);
            progress.Bar = sheet.Bar(bar, 0, colour: Art.Palette.Sun);
            var pointer = sheet.Image(new Art.Pointer(), bar.Left, 1074);
            progress.Pointer = pointer.Rect;
            progress.Count = pointer.Object.Label(Words.Plain(""), bar.Left, 1063, 36, colour: Art.Palette.Cream, room: 120);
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

namespace Code.UI.Spin;

/// <summary>The lucky wheel under the night sky, and its prize.</summary>
static class SpinTemplates
{
    const float Middle = 870,
        Radius = 387;

    public static readonly Template Wheel = new("windows/wheel", BuildWheel),
        Prize = new("windows/prize", BuildPrize);

    static void BuildWheel(SceneObject root)
    {
        Night(root, Middle);
        root.Ribbon((230, 190, 620, 130), "ui_lucky_wheel", new() { Colour = Art.Palette.Coral }, 62);
        var rim = root.Image(new Art.WheelRim(), 540, Middle);
        rim.Object.Add<Lamps>().Rim = rim;
        var disc = root.Image(new Art.WheelDisc(), 540, Middle).Object;
        var view = root.Add<SpinFacade>(view =>
        {
            view.SpinRoot = disc.Transform;
            view.SpinRewardFacade = [.. Enumerable.Range(0, SpinLogic.Sectors).Select(i => Sector(disc, i))];
            root.Image(new Art.WheelHub(), 540, Middle);
            view.Pointer = root.Image(new Art.WheelPointer(), 540, 409).Transform;
            view.Close = root.Button(Art.RoundButton.Close, 992, 92, 104);
            view.Spin = root.Button(Art.Button.Main, (240, 1560, 600, 168), "ui_spin", 84);
        });
        view.Close.Object.Add<ButtonKey>(press => press.Keys = [Key.Escape]);
        root.Add<TemplateContext>(context => context.Installers = [new SpinInstaller(view)]);
    }

    /// <summary>Each prize is put on top and turned to its sector.</summary>
    static SpinRewardFacade Sector(SceneObject disc, int i)
    {
        var sector = disc.Group("Sector", Place.Around(540, Middle, 2 * Radius, 2 * Radius));
        var role = Art.WheelDisc.IsLight(i) ? Art.Role.ExtraBold : Art.Role.OutlineMedium;
        var view = sector.Add<SpinRewardFacade>(view =>
        {
            view.Item = sector.Image(Art.Icons.Coin, 540, Middle - Radius * Art.WheelDisc.PictureAt, Radius * .3f);
            view.Count = sector.Label(Words.Plain(""), 540, Middle - Radius * Art.WheelDisc.WordsAt, 56, role, room: 160);
        });
        sector.Transform.LocalAngle = -i * 360f / SpinLogic.Sectors;
        return view;
    }

    static void BuildPrize(SceneObject root)
    {
        Night(root, 810);
        Fireworks.First.Create(root.Transform);
        Place words = (90, 260, 900, 180);
        root.Group("Words", words).Add<Cheer>(cheer => (cheer.TextId, cheer.Place) = ("ui_lucky_you", words));
        var card = root.Layer("Prize");
        card.Image(new Art.Badge { Colour = Art.Palette.PaperLight }, 540, 800, 470);
        card.Image(new Art.Spotlight(), 540, 800, 470);
        card.Image(new Art.Glimmer(), 540, 800, 470);
        var view = root.Add<SpinRewardGiverFacade>(view =>
        {
            view.Item = card.Image(Art.Icons.Coin, 540, 790, 300);
            var pill = card.Image(
                Art.Panel.Row with
                {
                    Face = Art.Palette.Paper,
                    Corner = 50,
                    Drop = 14,
                    Tone = 9,
                },
                (390, 1000, 300, 136)
            );
            view.Count = pill.Object.Label(Words.Plain(""), 540, 1065, 96, room: 250);
            view.CollectReward = root.Button(Art.Button.Main, (220, 1290, 640, 168), Words.Plain("+"), 74, Art.Icons.Video, 100);
            view.RewardLabel = view.CollectReward.Object.Get<ButtonLook>()!.Label!;
            view.Collect = root.Button(Art.Button.Quiet, (300, 1506, 480, 130), "ui_take_it", 54);
        });
        root.Add<TemplateContext>(context => context.Installers = [new SpinRewardGiverInstaller(view)]);
    }

    /// <summary>Deep enough to swallow the buttons of the home screen, which would shine through beside those of the window.</summary>
    static void Night(SceneObject root, float middle)
    {
        Sheet.AsScreen(root);
        var dusk = root.Dusk(.76f);
        dusk.Colour = ((Colour)Roamly.Illustration.Tint.Mix(Art.Palette.Dim, Art.Palette.Sky, .3f)).Fade(.74f);
        dusk.Object.Add<CanvasGroup>();
        root.Across(
            new Art.Rays { Count = 16, Colour = Art.Rays.Night },
            vista => Place.Around(540, middle, vista.Wide ? 3000 : 2200, vista.Wide ? 3000 : 2200)
        );
    }

    /// <summary>The rim's lamps change four times a second.</summary>
    sealed class Lamps : Component
    {
        static readonly Drawn[] Phases = [new(new Art.WheelRim()), new(new Art.WheelRim { Even = false })];

        public Image Rim = null!;

        protected override void OnUpdate() => Rim.Art = Phases[(int)(Time.Now * 4) % 2];
    }
}

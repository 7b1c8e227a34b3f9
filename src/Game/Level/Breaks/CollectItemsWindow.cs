namespace Code.Services.Advertising;

/// <summary>A glimpse of the next place, and how little is missing for it.</summary>
static class CollectItemsWindow
{
    public static readonly Template Template = new("windows/collect_items", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((100, 530, 880, 900), "ui_on_the_way", Art.Palette.Sun, Art.Palette.Sea, close: false);
        var sheet = popUp.Window.Object;
        var card = sheet.Image(Art.Panel.Card with { Corner = 24, Line = 6, Tone = 8, Drop = 12 }, (300, 666, 480, 340)).Object;
        card.Transform.LocalAngle = 3;
        var glimpse = sheet.Add<Glimpse>();
        glimpse.Photo = PlacePhoto.Build(card, Art.PhotoFrame.Plain with { Corner = 10 }, (320, 686, 440, 300));
        glimpse.Photo.Look.IsLocked = true;
        sheet.Image(Art.Icons.Lock, 540, 832, 150);
        glimpse.Description = sheet.Label(Words.Plain(""), Place.Around(540, 1110, 720, 160), 50, paragraph: true);
        var dialog = root.Add<DialogFacade>(dialog =>
            (dialog.PopUp, dialog.Accept) = (popUp, sheet.Button(new Art.Button(), (230, 1244, 620, 138), "ui_search_on", 60))
        );
        root.Add<AutoClose>(close => close.Continue = dialog.Accept!);
        root.Add<TemplateContext>(context => context.Installers = [new DialogInstaller(dialog)]);
    }

    sealed class Glimpse : Component
    {
        ILevel _level = null!;
        ILocalization? _texts;

        public PlacePhoto Photo { get; set; } = null!;
        public Label Description { get; set; } = null!;

        public void Construct(ILevel level, ILocalization texts, CoreConfig journey, IProgress progress, IAssetsProvider assets)
        {
            (_level, _texts) = (level, texts);
            texts.OnChangeLanguage += Describe;
            Describe();
            Photo.Show(journey.At(progress.GetIter() + 1), assets);
        }

        protected override void OnDestroyed() => _texts?.OnChangeLanguage -= Describe;

        void Describe() => _texts!.Write(Description, Path.Localization.CollectWindowDescription, _level.Left);
    }

    /// <summary>Goes on by itself, if the configuration does not want the player to be asked.</summary>
    sealed class AutoClose : Component
    {
        /// <summary>Milliseconds to read it.</summary>
        const int Delay = 2500;

        public Button Continue { get; set; } = null!;

        protected override void OnEnabled()
        {
            AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.AutoClosePopups, out bool isWanted);
            if (!isWanted)
                return;
            Continue.Object.IsActive = false;
            GoOnAsync().Forget();
        }

        async Task GoOnAsync()
        {
            await Step.Delay(Delay);
            if (this.Exists())
                Continue.Click();
        }
    }
}

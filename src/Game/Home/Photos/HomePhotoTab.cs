namespace Code.Airplane;

/// <summary>The home tab: the places of the journey as photos on a washing line above the harbour.</summary>
static class HomePhotoTab
{
    public static readonly Template Template = new("windows/home", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        root.Across(new Art.WashingLine(), static vista => Art.WashingLine.Across(vista));
        var carousel = root.Layer("Carousel");
        var row = Row.Build(carousel, PhotoCard.Template, LineShape.Top, PhotoCard.Height, arrows: 800);
        carousel.Add<PhotosOnLine>(line => line.Photos = row.Cards);
        var play = Play(carousel);
        root.Across(new Art.Awning { Slant = 0 }, static vista => Art.Awning.Over(vista));
        var events = EventsInstaller.Beside(play.Button, 1472);
        root.Add<TemplateContext>(context => context.Installers = [new HomePhotoInstaller(row, play), events]);
    }

    static PlayHomePhotoFacade Play(SceneObject on)
    {
        Place place = (240, 1410, 600, 176);
        var buttons = on.Group("Play", place);
        return on.Add<PlayHomePhotoFacade>(facade =>
        {
            facade.Build(buttons, place);
            (facade.BackButton, facade.ForwardButton) = (ToCurrent(buttons, 74), ToCurrent(buttons, 1006));
        });
    }

    static SceneObject ToCurrent(SceneObject on, float x)
    {
        var button = on.Button(new Art.RoundButton { Icon = Art.Icons.Map }, x, 930, 104).Object;
        button.Add<BackButton>();
        return button;
    }
}

namespace Code.Airplane;

/// <summary>The classic home tab: places as cards on a paper stage, which is cut out of the place itself.</summary>
static class HomeTab
{
    /// <summary>Where the waves of the stage begin.</summary>
    const float Stage = 1318;

    public static readonly Template Template = new("windows/home/classic", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        var carousel = root.Layer("Carousel");
        var row = Row.Build(carousel, StandingCard.Template, StandingCard.Top, StandingCard.Height, arrows: 760);
        carousel.Add<StandingCards>(standing => standing.Cards = row.Cards);
        var ground = carousel.Add<GroundFacade>(ground => ground.Image = GroundFacade.Build(carousel, Stage));
        var play = Play(carousel.Layer("Play").Add<AboveBanner>().Object);
        root.Across(new Art.Awning { Slant = 0 }, static vista => Art.Awning.Over(vista));
        var events = EventsInstaller.Beside(play.Button, 1490);
        root.Add<TemplateContext>(context => context.Installers = [new HomeInstaller(row, play, ground), events]);
    }

    static PlayFacade Play(SceneObject on)
    {
        Place place = (240, 1430, 600, 176);
        var buttons = on.Group("Buttons", place);
        return on.Add<PlayFacade>(facade =>
        {
            facade.Build(buttons, place);
            PlayAnimation.Build(facade.Button, place);
            var face = facade.Button.Object.Get<ButtonLook>()!.Face.Object;
            facade.Complete = face.Image(Art.Badge.Done, place.Right - 24, place.Top + 16, 76).Object;
            facade.Counter = buttons.Amount(place.MidX, 1608, Words.Plain("0"), 62);
            facade.Stats = facade.Counter.Transform.Parent!.Object;
        });
    }
}

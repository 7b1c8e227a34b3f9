namespace Code.Airplane;

/// <summary>The home tab as a list of large cards that goes up and down.</summary>
static class CardTab
{
    /// <summary>Cards go softly under what stands above the list.</summary>
    const float Top = 268,
        Soft = 40;

    /// <summary>The room that the row of an event takes.</summary>
    const float Event = 128;

    /// <summary>Room for the shadows of the cards, and for what lies behind the counter.</summary>
    const float Left = -20,
        Bottom = 1740;

    const float Gap = 28;

    public static readonly Template Template = new("windows/home/cards", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        var list = List(root);
        var events = root.Group("Events", (Card.Left, 286, Card.Width, 118));
        root.Add<CardsBelowEvent>(below =>
        {
            (below.Events, below.Room) = (events.Transform, Event);
            (below.View, below.Cards) = (list.Object.Get<RectMask>()!, list.Grid);
        });
        root.Across(new Art.Awning { Slant = 0 }, static vista => Art.Awning.Over(vista));
        var play = root.Add<CardPlayFacade>(play =>
            play.Animation = root.Add<ClipPlayer>(player => player.Clip = new Clip().Call(0, play.OnAnimationComplete))
        );
        root.Add<TemplateContext>(context =>
            context.Installers = [new CardPolledScrollInstaller(list, play), new EventsInstaller(events.Transform, isCard: true)]
        );
    }

    static PooledScrollFacade List(SceneObject root)
    {
        // It can be dragged from everywhere on the screen.
        root.Add<Blocker>();
        var view = root.Group("Cards", (Left, Top, Art.Vista.Column - 2 * Left, Bottom - Top));
        view.Add<RectMask>(mask => mask.SoftTop = Soft);
        var plane = view.Layer("Plane");
        (plane.Rect.AnchorMin, plane.Rect.AnchorMax, plane.Rect.Pivot) = (new(0, 1), new(1, 1), new(.5f, 1));
        return view.Add<PooledScrollFacade>(facade =>
        {
            (facade.Scroll, facade.ViewArea, facade.Plane) = (view.Rect, view.Rect, plane.Rect);
            (facade.Direction, facade.Element) = (Direction.Vertical, new(Card.Template.Key));
            facade.Input = root.Add<PooledScrollInputFacade>();
            facade.Grid = plane.Add<GridLayout>(grid =>
            {
                (grid.CellSize, grid.Spacing) = (new(Card.Width, Card.Height), new(Gap));
                grid.Padding = new(Card.Left - Left, 0, Card.Left - Left, Soft - 8);
            });
        });
    }
}

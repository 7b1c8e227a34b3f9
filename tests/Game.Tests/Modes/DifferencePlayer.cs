using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>Plays levels with differences, and knows all of them.</summary>
sealed class DifferencePlayer(PlayedGame game)
{
    public Traveller Eyes { get; } = new(game);

    public IReadOnlyList<DifferenceItem> Left => game.Get<IDifferenceItemsProvider>().GetActiveItem();

    public Camera Camera => game.Get<EnvironmentData>().GameplayCamera;

    public DifferenceGameView Views => game.Find<DifferenceGameView>()!;

    public void OpenTab()
    {
        Eyes.Wait(() => game.Find<NavigationBar>() != null, "the home screen does not come");
        Eyes.Press(game.Find<NavigationBar>()!.GetButton("difference")!.Object.GetAllBelow<Button>()[0]);
    }

    public void Start(int number)
    {
        Eyes.Read($"Level {number}");
        Eyes.Press("Play");
        Eyes.Wait(
            () => game.Find<DifferenceGameView>() != null && game.Get<IDifferenceItems>().InitialCount > 0,
            "the level does not start"
        );
        game.Host.Run(90);
    }

    /// <summary>Where a point of the picture lies on the screen, in one of the views.</summary>
    public Vector2 On(int view, Vector3 point)
    {
        var share = (new Vector2(point.X, point.Y) - Camera.View.Min) / Camera.View.Size;
        var rect = Views.Views[view].RectTransform;
        var place = rect.PointToWorld(new(rect.Area.Min + share * rect.Area.Size, 0));
        var screen = game.Get<EnvironmentData>().UICamera.WorldToScreen(place);
        return new(screen.X, screen.Y);
    }

    public void Find(int view, DifferenceItem item)
    {
        game.Host.Tap(On(view, item.Transform.Position));
        Assert.DoesNotContain(item, Left);
    }

    /// <summary>A place in view where nothing differs.</summary>
    public Vector3 Nowhere()
    {
        var all = game.Get<IDifferenceLevelProvider>().GetLevel().GetItems();
        return (
            from x in Enumerable.Range(1, 19)
            from y in Enumerable.Range(1, 19)
            let point = new Vector3(Camera.View.Min + Camera.View.Size * new Vector2(x, y) / 20, 0)
            orderby all.Min(item => Vector3.Distance(item.Transform.Position, point)) descending
            select point
        ).First();
    }

    /// <summary>Tells as well whether the second half of a double click costs anything.</summary>
    public void Miss(int view)
    {
        var place = On(view, Nowhere());
        game.Host.Tap(place);
        game.Host.Tap(place);
        game.Host.Run(30);
    }

    /// <summary>Taps what is left, in one picture and the other by turns.</summary>
    public void Solve(int count = int.MaxValue)
    {
        for (int i = 0; i < count && Left.Count > 0; i++)
            Find(i % 2, Left[^1]);
    }
}

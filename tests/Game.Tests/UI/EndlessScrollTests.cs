using System.Numerics;
using Roamly.Engine;

namespace Code.UI.Tests;

public sealed class EndlessScrollTests : IDisposable
{
    const float Cell = 100;

    static readonly Template Element = new(
        "element",
        static root =>
        {
            root.Rect.Size = new(Cell);
            root.Add<Shown>();
            root.Add<PooledElement>();
        },
        rectangle: true
    );

    readonly HeadlessHost _host = new();
    readonly Container _container = new();
    PooledScrollFacade _facade = null!;

    public void Dispose() => _host.Dispose();

    [Theory]
    // The direction, width and height of the view, and how many columns or rows of how many elements there are.
    [InlineData(Direction.Vertical, 320, 450, 3, 18)]
    [InlineData(Direction.Vertical, 40, 450, 1, 6)]
    [InlineData(Direction.Horizontal, 450, 320, 3, 18)]
    [InlineData(Direction.Horizontal, 450, 40, 1, 6)]
    public void A_handful_of_elements_shows_an_endless_sequence(
        Direction direction,
        float width,
        float height,
        int lines,
        int count
    )
    {
        var scroll = Build(direction, width, height);
        scroll.MoveToPage(7);
        int first = 7 / lines * lines;
        Assert.Equal(Enumerable.Range(first, count), Iters());

        // As far as the plane moves, the sequence goes on, and the same elements come again.
        var elements = scroll.GetElements().ToHashSet();
        for (int i = 0; i < 200; i++)
            Pull(direction.Onwards() * 40);
        Assert.Equal(Enumerable.Range(Iters()[0], count), Iters());
        Assert.InRange(Iters()[0], first + 70 * lines, first + 81 * lines);
        Assert.Equal(elements, [.. scroll.GetElements()]);
        // Five data come again and again.
        Assert.All(
            scroll.GetElements(),
            element => Assert.Equal(element.GetElement().GetIter() % 5, ((Shown)element.GetElement()).Number)
        );

        for (int i = 0; i < 250; i++)
            Pull(direction.Onwards() * -40);
        Assert.Equal(Enumerable.Range(0, count), Iters());
        Assert.Equal(default, _facade.Plane.AnchoredPosition);

        int[] Iters() => [.. scroll.GetElements().Select(element => element.GetElement().GetIter())];
    }

    /// <summary>Cards of 100 units in a window of 1080, of which one rests in the middle.</summary>
    [Fact]
    public void Swipes_lead_to_the_next_element_or_further_and_end_exactly_there()
    {
        var scroll = Build(Direction.Horizontal, 1080, Cell, isCentred: true);
        scroll.MoveToPage(0);
        _host.Run();
        Swipe(-60);
        Assert.Equal(1, Middle());
        Swipe(-400);
        Assert.Equal(4, Middle());
        // Three further back would be before the first one.
        Swipe(400);
        Assert.Equal(0, Middle());
        Swipe(60);
        Assert.Equal(0, Middle());
        Swipe(-20);
        Assert.Equal(0, Middle());
        _host.Scroll(new(540, 960), -1);
        _host.Run(60);
        Assert.Equal(1, Middle());

        // The one in the middle is the largest.
        var around = scroll.GetElements().Where(element => MathF.Abs(scroll.GetOffset(element)) < Cell + 1);
        Assert.Equal([.8f, 1, .8f], around.Select(element => MathF.Round(element.Transform.LocalScale.X, 1)));

        void Swipe(float way)
        {
            _host.Drag(new(540, 960), new(540 + way, 960), frames: 5);
            _host.Run(60);
        }

        int Middle()
        {
            var middle = scroll.GetElements().MinBy(element => MathF.Abs(scroll.GetOffset(element)))!;
            Assert.Equal(0, scroll.GetOffset(middle), .01f);
            return middle.GetElement().GetIter();
        }
    }

    void Pull(Vector2 way)
    {
        _facade.Plane.AnchoredPosition += way;
        _host.Run();
    }

    IPooledScroll Build(Direction direction, float width, float height, bool isCentred = false)
    {
        _host.App.Content.Add([Element]);
        var content = new AddressablesService();
        var start = content.InitializeAsync(default, null);
        _host.RunUntil(() => start.IsCompleted);
        _container.BindInstance<IAddressablesService>(content);
        _container.BindInterfaces<ElementFactory>().AsSingle();
        var screen = new SceneObject("screen", rectangle: true);
        screen.Add<Canvas>();
        var view = new SceneObject("view", screen.Transform);
        view.Rect.Size = new(width, height);
        view.Add<Blocker>();
        var plane = new SceneObject("plane", view.Transform);
        plane.Rect.AnchorMin = plane.Rect.AnchorMax = plane.Rect.Pivot = new(0, 1);
        plane.Rect.Size = new(width, height);
        _facade = view.Add<PooledScrollFacade>(facade =>
        {
            (facade.Scroll, facade.ViewArea, facade.Plane) = (view.Rect, view.Rect, plane.Rect);
            (facade.Direction, facade.Element, facade.Lead) = (direction, new(Element.Key), isCentred ? 5 * Cell : 0);
            facade.Input = view.Add<PooledScrollInputFacade>();
            facade.Grid = plane.Add<GridLayout>(grid =>
            {
                (grid.CellSize, grid.Alignment, grid.FillsColumns) = (
                    new(Cell),
                    Alignment.Start,
                    direction == Direction.Horizontal
                );
                grid.Padding = isCentred ? new((1080 - Cell) / 2 - facade.Lead, 0, -facade.Lead, 0) : default;
            });
        });
        view.Add<TemplateContext>(context => context.Installers = [new Installer(_facade, isCentred)]);
        _container.InjectTree(view);
        return view.Get<TemplateContext>()!.Container.Resolve<IPooledScroll>();
    }

    sealed class Installer(PooledScrollFacade facade, bool isSwiped) : InstallerBase
    {
        public override void InstallBindings()
        {
            Container.Install(new ScrollData { CardFocus = new() { Distance = Cell } });
            Container.BindInstance(facade);
            Container.BindInterfaces<Scroll.PooledScroll>().AsSingle();
            Container.BindInterfaces<Numbers>().AsSingle();
            if (!isSwiped)
                return;
            Container.BindInterfaces<ScrollInput>().AsSingle();
            Container.BindInterfacesAndSelf<ScrollActiveElement>().AsSingle();
            Container.BindInterfaces<ScrollMover>().AsSingle();
            Container.BindInterfaces<ElementFocus>().AsSingle();
        }
    }

    sealed record Number(int Value) : IElementData;

    sealed class Numbers : IPooledDataProvider
    {
        public IReadOnlyList<IElementData> GetData() => [.. Enumerable.Range(0, 5).Select(number => new Number(number))];
    }

    sealed class Shown : Component, IElement
    {
        int _iter;

        public int Number { get; private set; }

        public int GetIter() => _iter;

        public void ChangeElement(IElementData data, int iter) => (Number, _iter) = (((Number)data).Value, iter);
    }
}

namespace Roamly.Engine.Tests;

public sealed class ContainerTests
{
    readonly Container _container = new();

    [Fact]
    public void Scopes_decide_how_many_objects_there_are()
    {
        _container.Bind<IMeal>().To<Soup>().AsSingle();
        _container.BindInterfacesAndSelf<Soup>().AsSingle().WithId("same");
        _container.Bind<Bread>().AsCached();
        _container.Bind<IMeal>().To<Bread>().AsCached().WithId("other");
        _container.Bind<Salad>().AsTransient();

        Assert.Same(_container.Resolve<IMeal>(), _container.Resolve<Soup>("same"));
        Assert.Same(_container.Resolve<Bread>(), _container.Resolve<Bread>());
        Assert.NotSame(_container.Resolve<Bread>(), _container.Resolve<IMeal>("other"));
        Assert.NotSame(_container.Resolve<Salad>(), _container.Resolve<Salad>());
    }

    [Fact]
    public void A_constructor_gets_arguments_services_lists_and_its_container()
    {
        _container.BindInstance(new Bread());
        _container.Bind<IMeal>().To<Soup>().AsSingle();
        _container.Bind<IMeal>().To<Salad>().AsSingle();
        _container.Bind<string>().FromInstance("from the cellar").WithId("wine");
        var child = _container.CreateChild();
        child.Bind<IMeal>().To<Bread>().AsCached();
        child.Bind<Menu>().AsSingle().WithArguments("first", true, "second", null);

        var menu = child.Resolve<Menu>();
        Assert.Equal(("first", "second", true), (menu.Title, menu.Subtitle, menu.IsPrinted));
        Assert.Equal("from the cellar", menu.Wine);
        Assert.Equal(["Bread", "Soup", "Salad"], menu.All.Select(meal => meal.GetType().Name));
        Assert.Equal("Bread", Assert.Single(menu.Own).GetType().Name);
        Assert.Empty(menu.Guests);
        Assert.Null(menu.Cook);
        Assert.Same(child, menu.Container);
        Assert.Same(_container.Resolve<Bread>(), menu.Bread);
    }

    [Fact]
    public void The_nearest_container_wins_and_hides_those_above()
    {
        var (left, right) = (new Container(_container), new Container());
        var scene = new Container(left, right);
        _container.BindInstance("far");
        right.BindInstance("near");
        Assert.Equal("near", scene.Resolve<string>());
        scene.BindInstance("here");
        Assert.Equal("here", scene.CreateChild().Resolve<string>());
        Assert.Equal(["here", "near", "far"], scene.ResolveAll<string>());
        Assert.Equal(["here"], scene.ResolveOwn<string>());
        Assert.Empty(scene.CreateChild().ResolveOwn<string>());
        Assert.Null(scene.TryResolve<IMeal>());
    }

    [Fact]
    public void Bindings_can_give_way_and_be_replaced()
    {
        _container.BindInterfaces<Soup>().Except<IDisposable>().AsSingle();
        Assert.False(_container.Has<IDisposable>());

        var child = _container.CreateChild();
        child.Bind<IMeal>().To<Bread>().AsSingle().IfNotBound();
        child.Bind<Bread>().AsSingle().IfNotBound();
        Assert.IsType<Soup>(child.Resolve<IMeal>());
        Assert.True(child.Has<Bread>());

        child.Bind<IMeal>().To<Bread>().AsSingle();
        child.Rebind<IMeal>().To<Salad>().AsSingle();
        Assert.IsType<Salad>(child.Resolve<IMeal>());
        child.UnbindAll();
        Assert.IsType<Soup>(child.Resolve<IMeal>());
        Assert.False(child.Has<Bread>());
    }

    [Fact]
    public void Errors_name_the_type_the_chain_and_the_installers()
    {
        _container.Install<Kitchen>("in stock");
        string Error(Action action) =>
            Assert.Throws<CompositionException>(action).Message.Replace($"{nameof(ContainerTests)}.", "");
        string missing = Error(() => _container.Resolve<Waiter>());
        Assert.Contains("Nothing is bound for Bread", missing);
        Assert.Contains("Kitchen binds Bread, but only as IMeal", missing);
        Assert.Contains("asked for by Table\n  asked for by Waiter, bound by Kitchen", missing);

        Assert.Contains("is bound 2 times", Error(() => _container.Resolve<IMeal>()));
        Assert.Contains("needed to make itself", Error(() => _container.Resolve<Egg>()));
        Assert.Contains("lacks a scope", Error(() => _container.Resolve<Salad>()));
        Assert.Contains("no use for an argument of type Int32", Error(() => _container.Create<Soup>(3)));
        Assert.Contains("Soup is no", Error(() => _container.Bind<Bread>().To<Soup>()));
    }

    interface IMeal;

    sealed class Soup : IMeal, IDisposable
    {
        public void Dispose() { }
    }

    sealed class Bread : IMeal;

    sealed class Salad : IMeal;

    sealed class Table(Bread bread)
    {
        public Bread Bread { get; } = bread;
    }

    sealed class Waiter(Container container)
    {
        public Table Table { get; } = container.Create<Table>();
    }

    sealed class Egg(Hen hen)
    {
        public Hen Hen { get; } = hen;
    }

    sealed class Hen(Egg egg)
    {
        public Egg Egg { get; } = egg;
    }

    sealed class Menu(
        string title,
        bool isPrinted,
        Bread bread,
        string subtitle,
        IReadOnlyList<IMeal> all,
        [Own] List<IMeal> own,
        [Optional] Table[] guests,
        Waiter? cook,
        [Id("wine")] string wine,
        Container container
    )
    {
        public string Title { get; } = title;
        public string Subtitle { get; } = subtitle;
        public bool IsPrinted { get; } = isPrinted;
        public string Wine { get; } = wine;
        public Bread Bread { get; } = bread;
        public IReadOnlyList<IMeal> All { get; } = all;
        public List<IMeal> Own { get; } = own;
        public Table[] Guests { get; } = guests;
        public Waiter? Cook { get; } = cook;
        public Container Container { get; } = container;
    }

    sealed class Kitchen(string stock) : InstallerBase
    {
        public override void InstallBindings()
        {
            Assert.Equal("in stock", stock);
            Container.Bind<IMeal>().To<Bread>().AsSingle();
            Container.Bind<IMeal>().To<Soup>().AsSingle();
            Container.Bind<Waiter>().AsSingle();
            Container.Bind<Egg>().AsSingle();
            Container.Bind<Hen>().AsSingle();
            Container.Bind<Salad>();
        }
    }
}

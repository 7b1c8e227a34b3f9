using Roamly.Engine;

namespace Code.Tests;

/// <summary>The start of the whole game, when something is different.</summary>
public sealed class StartTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("roamly://play?ID=no_market&Mode=Game", "no_market")]
    [InlineData("roamly://play?ID=no_market&Mode=Meta&ID=it_harbour", "no_market")]
    [InlineData("roamly://play?ID=no_market", null)]
    [InlineData("roamly://play?ID=nowhere&Mode=Game", null)]
    [InlineData("roamly:///?=&&ID", null)]
    public void A_link_opens_its_level_and_any_other_leads_home(string link, string? level)
    {
        _host.App.Computer.LaunchAddress = link;
        FirstTrip.Take();
        RoamlyGame.Start();
        _host.RunUntil(() => Find<SceneContext>() != null && Find<BootScreen>() == null);
        var services = Find<SceneContext>()!.Container;
        Assert.Equal(level == null ? SceneLoader.Name.Meta : SceneLoader.Name.Game, services.Resolve<IScene>().Active);
        if (level != null)
            Assert.Equal(level, services.Resolve<PlaceRequest>().Level.ID);

        // Started once more with a link, the copy that runs follows it.
        _host.App.Computer.Call("roamly://play?ID=it_harbour&Mode=Game");
        _host.RunUntil(() => Find<SceneContext>()?.Container.ResolveAll<PlaceRequest>() is [{ Level.ID: "it_harbour" }]);
    }

    [Theory]
    [InlineData("")]
    [InlineData("roamly://play?ID=no_market&Mode=Game")]
    public void The_last_link_holds_that_comes_before_the_first_scene_is_there(string first)
    {
        _host.App.Computer.LaunchAddress = first;
        FirstTrip.Take();
        RoamlyGame.Start();
        _host.RunUntil(() => Find<SceneContext>() != null);
        Assert.NotNull(Find<BootScreen>());
        _host.App.Computer.Call("roamly://play?ID=it_harbour&Mode=Game");
        _host.RunUntil(() => Find<SceneContext>()?.Container.ResolveAll<PlaceRequest>() is [{ Level.ID: "it_harbour" }]);
    }

    [Theory]
    [InlineData("no room")]
    [InlineData("a damaged save")]
    public void Players_hear_what_they_must_know_of_their_saves(string trouble)
    {
        _host.Dispose();
        string folder = Directory.CreateTempSubdirectory("saves").FullName,
            file = System.IO.Path.Combine(folder, "saved.json");
        if (trouble == "no room")
            Directory.CreateDirectory(file + ".new");
        else
            Damage(file);
        using (var game = new PlayedGame(folder))
        {
            game.Host.RunUntil(() => game.Find<DialogFacade>() != null);
            if (trouble == "no room")
                Directory.Delete(file + ".new");
            game.Find<DialogFacade>()!.Accept!.Click();
            game.Host.RunUntil(() => game.Find<DialogFacade>() == null);
            game.Host.Run(600);
            Assert.Null(game.Find<DialogFacade>());
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>What opens meanwhile would stop half way, before a picture of the scene that has gone.</summary>
    [Fact]
    public void Nothing_is_asked_while_the_scene_changes()
    {
        _host.Dispose();
        using var game = new PlayedGame();
        game.Play(0);
        game.Get<SavedFinds>().AreLost = true;
        game.Host.Run(160);
        game.Get<ISceneLoader>().LoadMenu().Forget();
        game.Host.RunUntil(() => game.Find<DialogFacade>() != null);
        Assert.Equal(
            (SceneLoader.Name.Meta, LoaderCurtainAnimator.AnimatorState.Wait),
            (game.Get<IScene>().Active, game.Get<LoaderCurtainAnimator>().State)
        );
    }

    [Fact]
    public void Without_the_list_of_levels_the_player_may_try_again()
    {
        FirstTrip.Take();
        RoamlyGame.Start();
        _host.App.Content.AddLoader<ContentData>("Content", static _ => throw new InvalidDataException("torn"));
        for (int attempt = 0; attempt < 2; attempt++)
        {
            _host.RunUntil(() => Find<DialogFacade>() != null);
            if (attempt > 0)
                ContentData.AddLoader(_host.App.Content);
            Find<DialogFacade>()!.Accept!.Click();
            _host.Run(20);
        }
        _host.RunUntil(() => Find<SceneContext>() != null && Find<BootScreen>() == null);
        Assert.Null(Find<DialogFacade>());
    }

    [Fact]
    public void Without_content_the_player_learns_why_nothing_begins()
    {
        _host.App.Content.Shipped = "no content here";
        RoamlyGame.Start();
        _host.RunUntil(() => Find<BootScreen>()!.Object.GetAllBelow<Label>().Any(label => label.Text.Contains("install")));
        _host.Run(120);
        Assert.NotNull(Find<BootScreen>());
    }

    static void Damage(string file)
    {
        File.WriteAllText(file, "{");
        File.WriteAllText(file + ".previous", "{}");
    }

    T? Find<T>()
        where T : class => _host.App.World.Scenes.FindAll<T>(includeInactive: false).FirstOrDefault();
}

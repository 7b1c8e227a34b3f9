using Code.Airplane;
using Roamly.Engine;
using Roamly.Game.Content.Files;

namespace Code.Tests;

/// <summary>What was found before an update, when places hid other things.</summary>
public sealed class SavedFindsTests : IDisposable
{
    const string Words = "New things!",
        Theme = "Apocalypsema_oasis";

    readonly string _folder = Directory.CreateTempSubdirectory("finds").FullName;
    PlayedGame _game;

    public SavedFindsTests() => _game = new(_folder);

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>Starts the game again, as if the content had changed since.</summary>
    void Update()
    {
        _game.Host.App.Store.Delete("finds_version");
        Restart();
    }

    void Restart()
    {
        _game.Dispose();
        _game = new(_folder);
    }

    /// <summary>Things that a level hides no longer: one more pizza, and a kind that has gone.</summary>
    static string[] Gone(string level, string kind) => [LevelItem.IdOf(level, kind, 7), LevelItem.IdOf(level, "Unicorn", 0)];

    static void Save(IProgress records, string level, params string[] found)
    {
        records.GetData(level).FindItem = [.. found];
        records.SaveProgress();
    }

    [Fact]
    public void A_find_that_has_gone_counts_for_another_of_its_kind_and_the_rest_is_told_once()
    {
        _game.Play(0);
        string pizza = Hidden.First(item => item.Type == "Pizza").UniqueId.Id;
        Save(_game.Get<IProgress>(), "it_harbour", [pizza, .. Gone("it_harbour", "Pizza")]);
        Save(_game.Get<IProgress>(), Theme, Gone(Theme, "Alien"));
        Save(_game.Get<IProgress>(), "fr_print_BW", Gone("fr_print", "Guitar"));
        Save(_game.Get<IProgress>(), "fr_print", Gone("fr_print", "Guitar"));
        Save(_game.Get<IBWProgress>(), "fr_square", Gone("fr_square", "Beret"));
        Save(_game.Get<IEventProgress>(), "nl_canal_snow", Gone("nl_canal_snow", "Gingerbread"));
        Save(_game.Get<TutorialProgress>(), "ch_platform", Gone("ch_platform", "Camera"));
        Update();

        Assert.Equal(2, _game.Get<IProgress>().GetData("it_harbour").FindItem.Count);
        Assert.Single(_game.Get<IProgress>().GetData(Theme).FindItem);
        Assert.Single(_game.Get<IProgress>().GetData("fr_print_BW").FindItem);
        Assert.Single(_game.Get<IProgress>().GetData("fr_print").FindItem);
        Assert.Single(_game.Get<IBWProgress>().GetData("fr_square").FindItem);
        Assert.Single(_game.Get<IEventProgress>().GetData("nl_canal_snow").FindItem);
        Assert.Single(_game.Get<TutorialProgress>().GetData("ch_platform").FindItem);
        var player = new Traveller(_game);
        player.Read(Words);
        player.Press("OK");
        player.SeeGone(Words);
        player.Read("2/30");
        _game.Play(0);
        Assert.Equal((28, 3), (Hidden.Count, Hidden.Count(item => item.Type == "Pizza")));
        Assert.DoesNotContain(Hidden, item => item.UniqueId.Id == pizza);

        Restart();
        Assert.Equal(2, _game.Get<IProgress>().GetData("it_harbour").FindItem.Count);
        Assert.False(_game.Get<SavedFinds>().AreLost);
    }

    /// <summary>Nothing hides again for a player who had found all of a kind that has become rarer.</summary>
    [Fact]
    public void Nobody_misses_what_is_no_longer_searched()
    {
        _game.Play(0);
        string[] pizzas = [.. Hidden.Where(item => item.Type == "Pizza").Select(item => item.UniqueId.Id)];
        Save(_game.Get<IProgress>(), "it_harbour", [LevelItem.IdOf("it_harbour", "Pizza", 5), .. pizzas]);
        Update();
        Assert.Equal(pizzas, _game.Get<IProgress>().GetData("it_harbour").FindItem);
        Assert.False(_game.Get<SavedFinds>().AreLost);
    }

    /// <summary>
    /// Other things hide in each. An older save does not tell them apart: what was found then counts in all until one is won.
    /// </summary>
    [Fact]
    public void Each_round_of_a_place_keeps_its_own_finds()
    {
        Save(_game.Get<IProgress>(), "it_harbour", LevelItem.IdOf("it_harbour", "Pizza", 0));
        Assert.Equal(29, Visit(iter: 18, finds: 10));
        Assert.Equal(29, Visit(iter: 0, finds: 29));
        Restart();
        Assert.Equal(19, Visit(iter: 18, finds: 0));
        Assert.Equal(30, Visit(iter: 0, finds: 0));

        int Visit(int iter, int finds)
        {
            _game.Play(iter);
            int hidden = Hidden.Count;
            for (int i = 0; i < finds; i++)
                _game.Get<IPickObserverUser>().PickObject(Hidden[0]);
            return hidden;
        }
    }

    [Fact]
    public void Pairs_are_kept_by_their_kinds()
    {
        _game.Play(5, Mode.Double);
        string kind = Hidden[0].Type;
        Save(_game.Get<IProgress>(), "it_harbour_Double", $"{kind}_1", $"{kind}_2", "Unicorn_1", "Unicorn_2");
        Update();
        _game.Play(5, Mode.Double);
        Assert.Equal([$"{kind}_1", $"{kind}_2"], _game.Get<IProgress>().GetData("it_harbour_Double").FindItem);
        new Traveller(_game).Read(Words);
        _game.Play(23, Mode.Double);
        Assert.Equal((30, false), (Hidden.Count, _game.Get<SavedFinds>().AreLost));
    }

    /// <summary>A new kind may belong to a stage that the player had done.</summary>
    [Fact]
    public void Stages_begin_with_the_first_in_which_something_hides()
    {
        var config = PelloqManager.Instance.Config;
        config.Record.stage_mode_enable = 1;
        // The home screen has asked for it before.
        config.Record = config.Record;
        _game.Play(0);
        string first = Hidden[0].Type;
        var found = _game.Get<ILevel>().GetAllItem().Where(item => item!.Type != first).Select(item => item!.UniqueId.Id);
        Save(_game.Get<IProgress>(), "it_harbour", [.. found]);
        _game.Play(0);
        Assert.Equal((5, 5), (Hidden.Count, _game.Get<ILevel>().Left));
        while (Hidden.Count > 0)
            _game.Tap(Hidden[0]);
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.StageComplete));
        _game.Host.Run(60);
        _game.Find<StageCompleteFacade>()!.Continue.Click();
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.WinWithCoin));
    }
}

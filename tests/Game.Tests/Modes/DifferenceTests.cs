using System.Numerics;
using System.Text.Json.Nodes;
using Roamly.Engine;
using Art = Roamly.Illustration.Interface;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>Two pictures, nine differences: the way through all levels, and what can go wrong on it.</summary>
public sealed class DifferenceTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("differences").FullName;
    PlayedGame _game = null!;
    DifferencePlayer _player = null!;

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    int Lives => _game.Find<DifferenceHealthView>()!.Hearts.Count(static heart => Equals(heart.Art, new Drawn(Art.Icons.Heart)));

    [Fact]
    public void All_levels_are_won_and_the_first_one_comes_again()
    {
        Start();
        WinFirstPlace();
        _player.OpenTab();
        for (int number = 1; number <= 24; number++)
        {
            _player.Start(number);
            Assert.Equal(9, _player.Left.Count);
            if (number == 1)
                LoseLivesAndEarnOne();
            if (number == 2)
                UseMagnifiers();
            if (number == 3)
                LeaveAndComeBack(number);
            if (number == 4)
                ChangeTheWindow();
            _player.Solve();
            _player.Eyes.Read("9/9");
            if (number == 1)
                _player.Eyes.Read("Spring Fountain");
            _player.Eyes.Press("Continue");
        }
        _player.Start(25);
        Assert.Equal("diff_01", _game.Get<ILevel>().GetUID());
    }

    [Fact]
    public void Fingers_play_the_older_way()
    {
        PlayWith("""{"input_version":"v1"}""");
        _player.Start(1);
        _game.Host.Pinch(_player.On(1, Vector3.Zero), 200, 600);
        Assert.InRange(_player.Camera.OrthographicSize, 1.9f, 4);
        Assert.Equal((9, 3), (_player.Left.Count, Lives));
        _game.Host.Drag(_player.On(0, _player.Camera.Transform.Position), new(900, 1300), finger: 1);
        Assert.Equal(3, Lives);
        _player.Miss(0);
        Assert.Equal(2, Lives);
    }

    [Theory]
    [InlineData(3, 3)]
    [InlineData(30, 9)]
    public void A_level_has_as_many_differences_as_the_configuration_wants(int wanted, int there)
    {
        PlayWith($$"""{"difference_number_of_items":{{wanted}}}""");
        _player.Start(1);
        Assert.Equal(there, _player.Left.Count);
        _player.Solve();
        _player.Eyes.Read($"{there}/{there}");
        _player.Eyes.Press("Continue");
        _player.Eyes.Read("Level 2");
    }

    [Theory]
    [InlineData("{\"Iter\":-7}", "Level 1")]
    [InlineData("{\"Iter\":2147483647}", "Level 1000000001")]
    [InlineData("{\"Iter\":\"many\"}", "Level 1")]
    public void A_damaged_count_still_leads_to_a_level(string saved, string shown)
    {
        Save(saved);
        PlayWith("{}");
        _player.Eyes.Read(shown);
        _player.Eyes.Press("Play");
        _player.Eyes.Wait(() => _game.Find<DifferenceGameView>() != null, "the level does not start");
    }

    [Fact]
    public void Two_fingers_cost_no_life_that_is_not_there()
    {
        PlayWith("{}");
        _player.Start(1);
        _game.Get<IWindowFactory>().OnWindowCreated += _game.Windows.Add;
        _player.Miss(0);
        _player.Miss(1);
        TapTogether(_player.On(0, _player.Nowhere()), _player.On(1, _player.Nowhere() + new Vector3(2, 0, 0)));
        Assert.Equal(0, Lives);
        Assert.Equal([Window.DifferenceNoLife], _game.Windows);
        _player.Eyes.Press("Leave the level");
        _player.Eyes.Read("Level 1");
    }

    [Fact]
    public void Who_taps_a_find_again_loses_nothing()
    {
        PlayWith("{}");
        _player.Start(1);
        var found = _player.Left[0];
        _player.Find(0, found);
        _game.Host.Run(60);
        _game.Host.Tap(_player.On(1, found.Transform.Position));
        Assert.Equal((8, 3), (_player.Left.Count, Lives));
    }

    [Fact]
    public void After_the_last_find_no_miss_counts()
    {
        PlayWith("{}");
        _player.Start(1);
        while (_player.Left.Count > 1)
            _player.Find(0, _player.Left[0]);
        TapTogether(_player.On(0, _player.Left[0].Transform.Position), _player.On(0, _player.Nowhere()));
        Assert.Equal((0, 3), (_player.Left.Count, Lives));
    }

    [Fact]
    public void A_damaged_level_leads_home_with_a_question()
    {
        string shipped = Path.Combine(AppContext.BaseDirectory, "content"),
            content = Directory.CreateDirectory(Path.Combine(_folder, "content")).FullName,
            level = Path.Combine(content, "diff_01.bundle");
        foreach (string file in Directory.GetFiles(shipped))
            File.CreateSymbolicLink(Path.Combine(content, Path.GetFileName(file)), file);
        File.Delete(level);
        File.WriteAllBytes(level, File.ReadAllBytes(Path.Combine(shipped, "diff_01.bundle"))[..20_000]);
        PlayWith("{}", content);
        _player.Eyes.Press("Play");
        _player.Eyes.Read("Something went wrong. Try once more, or later.");
        _player.Eyes.Read("Level 1");
    }

    [Fact]
    public void The_list_offers_the_next_level_alone()
    {
        Save("""{"Iter":2}""");
        PlayWith("{}");
        _game.Get<IWindowFactory>().CreateWindow(Window.DifferenceScrollTab, includeSafeArea: false);
        _game.Host.Run(5);
        var cards = _game.Host.App.World.Scenes.FindAll<DifferenceElementView>(includeInactive: false).ToArray();
        Assert.Equal(["9/9", "9/9", "0/9", "0/9"], cards.Take(4).Select(card => card.Counter.Text));
        Assert.Equal([false, false, false, true], cards.Take(4).Select(card => card.LockState.IsActive));
        cards[1].Play.Click();
        cards[3].Play.Click();
        _game.Host.Run(60);
        Assert.Null(_game.Find<DifferenceGameView>());
        cards[2].Play.Click();
        _player.Eyes.Wait(() => _game.Find<DifferenceGameView>() != null, "the level does not start");
        Assert.Equal("diff_03", _game.Get<DifferenceConfig>().GetUid());
    }

    void Start()
    {
        _game = new(_folder);
        _player = new(_game);
    }

    void Save(string progress) =>
        File.WriteAllText(
            Path.Combine(_folder, "saved.json"),
            new JsonObject { ["difference_progress"] = progress }.ToJsonString()
        );

    void TapTogether(Vector2 first, Vector2 second)
    {
        _game.Host.Press(first, 1);
        _game.Host.Press(second, 2);
        _game.Host.Run(2);
        _game.Host.Release(first, 1);
        _game.Host.Release(second, 2);
        _game.Host.Run(2);
    }

    /// <summary>With the tab open from the beginning.</summary>
    void PlayWith(string configuration, string? content = null)
    {
        string file = Path.Combine(_folder, "config.json");
        var values = JsonNode.Parse(configuration)!.AsObject();
        values["open_difference_tab_from_level"] = -1;
        File.WriteAllText(file, values.ToJsonString());
        _game = new(_folder, content: content, arguments: [$"config={file}"]);
        _player = new(_game);
        _player.OpenTab();
    }

    void WinFirstPlace()
    {
        _game.Play(0);
        var hidden = _game.Get<ILevel>().GetHiddenItems();
        while (hidden.Count > 0)
            _game.Tap(hidden[0]);
        _player.Eyes.Press("Collect");
    }

    void LoseLivesAndEarnOne()
    {
        _player.Find(0, _player.Left[0]);
        for (int i = 0; i < 3; i++)
            _player.Miss(i % 2);
        _player.Eyes.Read("8 differences are left");
        _player.Eyes.Press("One more heart");
        _player.Eyes.Read("Puppet show");
        _player.Eyes.SeeGone("One more heart");
        Assert.Equal((8, 1), (_player.Left.Count, Lives));
        _game.Host.Run(60);
    }

    /// <summary>Nothing else is found or missed meanwhile; its whole ring can be tapped. An empty stock opens the shop.</summary>
    void UseMagnifiers()
    {
        var stock = _game.Get<IConsumables>();
        _game.Host.Scroll(_player.On(0, new(3, 2, 0)), 4);
        _game.Host.Run(60);
        Assert.InRange(_player.Camera.OrthographicSize, 1.9f, 6);
        while (stock.GetHintCount(HintType.Magnifier) > 0)
        {
            DifferenceItem shown = _player.Left[0],
                other = _player.Left[^1];
            _player.Eyes.Press(_player.Views.Hint.Button);
            _game.Host.Run(90);
            Assert.InRange(_player.Camera.OrthographicSize, 7, 7.3f);
            _player.Miss(0);
            _game.Host.Tap(_player.On(1, other.Transform.Position));
            Assert.Contains(other, _player.Left);
            // Towards the middle, where the ring is surely within the picture.
            var place = shown.Transform.Position;
            _game.Host.Tap(_player.On(1, place - new Vector3(0, MathF.CopySign(1.2f, place.Y), 0)));
            Assert.DoesNotContain(shown, _player.Left);
        }
        Assert.Equal(3, Lives);
        _player.Eyes.Press(_player.Views.Hint.Button);
        _player.Eyes.Press("Free");
        _player.Eyes.Read("Puppet show");
        _player.Eyes.SeeGone("Puppet show");
        _player.Eyes.Wait(() => stock.GetHintCount(HintType.Magnifier) == 1, "the shop gives nothing");
        _game.Host.Run(200);
    }

    /// <summary>What was found before is not kept, and the level stays the next one.</summary>
    void LeaveAndComeBack(int number)
    {
        _player.Solve(3);
        _player.Eyes.Press(_game.Find<DifferenceHeaderView>()!.ReturnButton);
        _player.Eyes.Press("Leave");
        _player.Start(number);
        Assert.Equal(9, _player.Left.Count);
    }

    /// <summary>The pictures go side by side, and what the player sees in them stays.</summary>
    void ChangeTheWindow()
    {
        _player.Find(0, _player.Left[0]);
        _game.Host.Scroll(_player.On(0, new(3, 2, 0)), 2);
        _game.Host.Run(60);
        var before = _player.Camera.View;
        _game.Host.App.Screen.Resize(1920, 1080);
        _game.Host.Run(3);
        Assert.True(_player.Views.Bottom.RectTransform.Position.X > _player.Views.Top.RectTransform.Position.X);
        Assert.InRange(Vector2.Distance(before.Centre, _player.Camera.View.Centre), 0, .02f);
        Assert.Equal((8, 3), (_player.Left.Count, Lives));
        _game.Host.Scroll(_player.On(1, _player.Camera.Transform.Position), -6);
        _game.Host.Run(60);
        _player.Find(1, _player.Left[0]);
        _game.Host.App.Screen.Resize(1080, 1920);
        _game.Host.Run(3);
    }
}

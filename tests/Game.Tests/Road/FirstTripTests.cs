using System.Numerics;
using Code.Tutorial;
using Roamly.Engine;
using Art = Roamly.Illustration.Interface;
using BottomBar = Code.Tutorial.BottomBar;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>The first picture of a new player, and what it leaves behind, whatever the player makes of the guide.</summary>
public sealed class FirstTripTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("first").FullName;
    readonly List<string> _told = [];
    readonly int _thread = Environment.CurrentManagedThreadId;
    PlayedGame _game = null!;
    Traveller _player = null!;

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();
    GameUI Hud => _game.Get<GameUI>();
    Prefs Save => _game.Get<Prefs>();

    Vector2 Middle => _game.Host.App.Screen.Size / 2;

    public FirstTripTests() => Log.Written += Hear;

    public void Dispose()
    {
        Log.Written -= Hear;
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Who_is_killed_at_every_step_goes_on_there()
    {
        Start();
        TakeLessons(beforeEach: words =>
        {
            _player.Read(words);
            Kill();
        });
        Assert.Equal(["onboarding_start"], _told);
        Kill();
        // With the magnifier in the hand the lessons are over, and the game begins at home.
        _player.Read("Harbour Town");
        Assert.Equal((0, 0), (_game.Get<IProgress>().GetCompleteCount(), _game.Get<IProgress>().GetIter()));
    }

    /// <summary>One does what the guide says, one has no patience for it, and one has only fingers.</summary>
    [Theory]
    [InlineData("follows")]
    [InlineData("ignores")]
    [InlineData("touches")]
    public void Whoever_comes_home_finds_the_same_there(string player)
    {
        Start();
        int finger = player == "touches" ? 1 : 0;
        if (player == "ignores")
            FindFirst(finger);
        else
        {
            TakeLessons(finger);
            UseMagnifier(finger);
        }
        Assert.False(Hud.Close.Object.IsActive);
        while (Hidden.Count > 0)
            _game.Tap(Hidden[0]);
        _player.Wait(() => _game.Find<WinUIFacade>() != null, "there is no end");
        Assert.Null(_game.Find<ZoomFacade>());
        _player.Press("Collect");
        _player.Read("Harbour Town");
        _player.Wait(() => _game.Find<PlayTutorFacade>() != null, "no hand shows the way");
        Assert.Equal(
            (25, 0, 0, "home"),
            (
                _game.Get<IConsumables>().GetHintCount(HintType.Coin),
                _game.Get<IProgress>().GetCompleteCount(),
                _game.Get<IProgress>().GetIter(),
                string.Join(
                    ' ',
                    _game.Find<NavigationBar>()!.Buttons.Where(tab => !tab.State.HasPadlock).Select(tab => tab.Tab.ID)
                )
            )
        );
        Assert.Equal(player == "ignores" ? ["onboarding_start"] : ["onboarding_start", "onboarding_complete"], _told);

        Kill();
        _player.Read("Harbour Town");
    }

    /// <summary>What must be read, in the order in which it comes.</summary>
    [Theory]
    [InlineData(true, true, "Life", "Step back|Your packing list|Hearts|Can’t find one? I can.")]
    [InlineData(true, true, "Time", "Step back|Your packing list|Time|Can’t find one? I can.")]
    [InlineData(true, true, "", "Step back|Your packing list|Can’t find one? I can.")]
    [InlineData(false, true, "Life", "Your packing list|Hearts|Can’t find one? I can.")]
    [InlineData(true, false, "Life", "Step back|Your packing list|Can’t find one? I can.")]
    [InlineData(false, false, "", "Your packing list|Can’t find one? I can.")]
    public void The_configuration_may_leave_out_lessons(bool hasZoom, bool hasRule, string rule, string lessons)
    {
        Start(
            Configure(
                $$"""
                {
                  "is_tutorial_zoom_in_step_available": {{(hasZoom ? 1 : 0)}},
                  "is_tutorial_mode_step_available": {{(hasRule ? 1 : 0)}},
                  "roamly_mode": "{{rule}}"
                }
                """
            )
        );
        FindFirst(finger: 0);
        foreach (string words in lessons.Split('|'))
        {
            Await(words);
            Learn(words, finger: 0);
        }
        _player.Wait(() => _game.Find<HintFacade>() != null, "the magnifier does not work");
    }

    /// <summary>Whatever ends a lesson gives back all that it took: then the player finds the things alone.</summary>
    [Theory]
    [InlineData("first find", 9)]
    [InlineData("tray", 7)]
    [InlineData("magnifier", 6)]
    public void A_lesson_that_fails_leaves_the_player_free(string broken, int left)
    {
        Start();
        ContentReference torn = new("torn");
        if (broken == "first find")
            _game.Get<ItemSelecter.Settings>().SelectTemplate = torn;
        else if (broken == "tray")
            _game.Get<BottomBar.Settings>().Template = torn;
        else
            _game.Get<HintFocus.Settings>().HintMaskReference = torn;
        if (left < 9)
        {
            FindFirst(finger: 0);
            _player.Read("Step back");
            Learn("Step back", finger: 0);
        }
        if (broken == "tray")
            FindAlone();
        else if (broken == "magnifier")
        {
            Await("Your packing list");
            Learn("Your packing list", finger: 0);
            Learn("Hearts", finger: 0);
            FindAlone();
        }
        _player.Press(Hud.Setting);
        _player.Read("Settings");
        _player.Press(Art.RoundButton.Close);
        _player.SeeGone("Settings");
        Assert.True(_game.Get<ICameraMover>().Update);
        _game.Host.Run(60);
        _game.Tap(Hidden[0]);
        Assert.Equal(left - 1, Hidden.Count);
        while (Hidden.Count > 0)
            _game.Tap(Hidden[0]);
        // No tab waits for a lesson that never came to its end.
        Assert.Equal((true, false), (Save.IsCompletedAllTutorial(), Save.IsCompletePickItemStateTutor()));
    }

    /// <summary>There is nothing to point at then, and the last lesson counts as done.</summary>
    [Fact]
    public void Without_magnifiers_in_the_shop_the_lessons_end_before_theirs()
    {
        Start(Configure("""{ "shop_offers": [{ "CoinPriceID": "magnet", "Items": [{ "Type": 2, "Count": 1 }] }] }"""));
        FindFirst(finger: 0);
        foreach (string words in (string[])["Step back", "Your packing list", "Hearts"])
        {
            Await(words);
            Learn(words, finger: 0);
        }
        _player.Wait(Save.IsCompletedAllTutorial, "the lessons do not end");
        Assert.True(_game.Get<ICameraMover>().Update);
        _player.Press(Hud.Setting);
        _player.Read("Settings");
    }

    [Fact]
    public void Where_nobody_is_taught_no_tab_waits_for_it()
    {
        _game = new(isFirstStart: true, arguments: Configure("""{ "is_show_intro_level": 0, "open_shop_tab_from_level": 0 }"""));
        Assert.True(_game.Get<INavigator>().Open(Data.Path.UI.Tabs.Shop));
    }

    /// <summary>
    /// Killed between the last find and the way home: the level is won while it loads, and nobody looks for a thing in it.
    /// </summary>
    [Fact]
    public void A_level_that_was_won_already_teaches_nothing()
    {
        Start();
        string found = Json.Write(
            new[]
            {
                new ProgressData { ID = "ch_platform", FindItem = [.. Hidden.Select(item => item.UniqueId.Id)] },
            }
        );
        // The level saves its finds once more when it is left.
        Save.SetTutorialProgress(found);
        Kill();
        _player.Press("Collect");
        _player.Read("Harbour Town");
    }

    /// <summary>A sign for each kind of hand, which changes at the first touch.</summary>
    [Fact]
    public void Signs_show_what_the_player_has_in_the_hand()
    {
        Start();
        _player.Read("There it is!");
        var sign = _game.Find<HandSign>()!;
        Assert.Equal((true, false), (sign.Mouse.IsActive, sign.Fingers.IsActive));
        _game.Host.Tap(new(20, 20), finger: 1);
        _game.Host.Run(2);
        Assert.Equal((false, true), (sign.Mouse.IsActive, sign.Fingers.IsActive));
        _game.Host.Move(new(30, 30));
        _game.Host.Run(2);
        Assert.True(sign.Mouse.IsActive);
    }

    /// <summary>Its dusk would lie over the settings.</summary>
    [Fact]
    public void The_guide_waits_while_a_window_is_open()
    {
        Start();
        _player.Wait(() => Hidden.Exists(item => item.Shine.IsPlaying), "the guide does not come");
        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Escape));
        _player.Read("Settings");
        _game.Host.Run(180);
        Assert.Null(_game.Find<SelectFacade>());
        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Escape));
        FindFirst(finger: 0);
    }

    /// <summary>Nothing but the thing in the ring can be found, and no press beside it is a miss.</summary>
    [Fact]
    public void Until_the_first_thing_is_found_nothing_else_counts()
    {
        Start();
        int misses = 0;
        _game.Get<ICoreObserver>().MissClick += _ => misses++;
        _player.Wait(() => _game.Find<SelectFacade>() is { TouchLabel.Alpha: 1 }, "the ring does not close");
        foreach (var item in Hidden.ToArray())
            _game.Host.Tap(OnScreen(item) + new Vector2(0, 400));
        Assert.Equal((9, 0), (Hidden.Count, misses));

        // The ring stays where the thing is, whatever becomes of the window.
        var ring = _game.Find<SelectFacade>()!.Target;
        foreach (var (width, height) in new[] { (1920, 1080), (2560, 1080), (1080, 1920) })
        {
            _game.Host.App.Screen.Resize(width, height);
            _game.Host.Run(5);
            var thing = OnScreen(Hidden.Find(item => item.Shine.IsPlaying)!);
            Assert.InRange(Vector2.Distance(ring.Rect.AnchoredPosition, thing - Middle), 0, 1);
            Assert.InRange(thing.Y, 500, 1500);
        }

        // In the first minute the music may be too loud.
        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Escape));
        _player.Read("Settings");
        _game.Host.Run(60);
        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Escape));
        _player.SeeGone("Settings");
        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Enter));
        _player.Read("Step back");
        Assert.Equal(8, Hidden.Count);
    }

    /// <summary>The program starts at home if the picture is broken, and tries again the next time.</summary>
    [Fact]
    public void A_first_picture_that_cannot_be_shown_holds_nobody_up()
    {
        string shipped = Path.Combine(AppContext.BaseDirectory, "content"),
            content = Directory.CreateDirectory(Path.Combine(_folder, "content")).FullName;
        foreach (string file in Directory.GetFiles(shipped))
            if (Path.GetFileName(file) != "ch_platform.bundle")
                File.CreateSymbolicLink(Path.Combine(content, Path.GetFileName(file)), file);
        _game = new(_folder, content: content, isFirstStart: true);
        _player = new(_game);
        _player.Read("Harbour Town");
        Assert.True(Save.IsCompletedAllTutorial());
        _game.Dispose();
        Start();
        _player.Read("There it is!");
    }

    void Start(params string[] arguments)
    {
        _game = new(_folder, isFirstStart: true, arguments: arguments);
        _player = new(_game);
    }

    /// <summary>What statistics are told. Other tests run beside this one.</summary>
    void Hear(LogLevel level, string line)
    {
        if (Environment.CurrentManagedThreadId == _thread && line.Contains("onboarding"))
            _told.Add(line.Split(' ')[^1]);
    }

    string Configure(string rules)
    {
        string file = Path.Combine(_folder, "rules.json");
        File.WriteAllText(file, rules);
        return $"config={file}";
    }

    /// <summary>Nothing is saved at the end.</summary>
    void Kill()
    {
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Kill();
        Start();
    }

    void TakeLessons(int finger = 0, Action<string>? beforeEach = null)
    {
        beforeEach?.Invoke("There it is!");
        FindFirst(finger);
        foreach (string words in (string[])["Step back", "Your packing list", "Hearts", "Can’t find one? I can."])
        {
            if (beforeEach != null)
                Await(words);
            beforeEach?.Invoke(words);
            Await(words);
            Learn(words, finger);
        }
    }

    void FindFirst(int finger)
    {
        _player.Wait(() => _game.Find<SelectFacade>() is { TouchLabel.Alpha: 1 }, "the ring does not close");
        _game.Host.Tap(Middle, finger);
        _player.Wait(() => Hidden.Count == 8, "the first thing is not found");
    }

    /// <summary>Before the tray and the magnifier are shown, the player finds something alone.</summary>
    void Await(string words)
    {
        if (words is "Your packing list" or "Can’t find one? I can." && !_player.Sees(words))
            FindAlone();
        _player.Read(words);
    }

    void FindAlone()
    {
        _game.Host.Run(90);
        _game.Tap(Hidden[0]);
    }

    void Learn(string words, int finger)
    {
        var host = _game.Host;
        switch (words)
        {
            case "Step back" when finger > 0:
                host.Run(60);
                host.Pinch(Middle, from: 500, to: 250);
                break;
            case "Step back":
                host.Run(60);
                host.Scroll(Middle, -2);
                break;
            case "Your packing list":
                host.Run(40);
                host.Tap(new(200, 900), finger);
                break;
            case "Hearts":
            case "Time":
                _player.Press("On we go!");
                break;
            default:
                host.Run(40);
                host.Tap(OnScreen(Hud.Hint!), finger);
                break;
        }
    }

    /// <summary>It shows a thing as always. When that is found, the guide is content.</summary>
    void UseMagnifier(int finger)
    {
        _player.Wait(() => _game.Find<HintFacade>() != null, "the magnifier does not work");
        _game.Host.Run(90);
        _game.Host.Tap(OnScreen(Hidden.Find(item => item.Shine.IsPlaying)!), finger);
        _player.Read("Now you can do it all");
        _player.Press("Find the rest");
        _player.SeeGone("Now you can do it all");
        _game.Host.Run(60);
    }

    Vector2 OnScreen(Button button)
    {
        var point = _game.Get<EnvironmentData>().UICamera.WorldToScreen(button.Transform.Position);
        return new(point.X, point.Y);
    }

    Vector2 OnScreen(IPickableItem item)
    {
        var point = _game.Get<EnvironmentData>().GameplayCamera.WorldToScreen(item.Icon.Bounds.Centre);
        return new(point.X, point.Y);
    }
}

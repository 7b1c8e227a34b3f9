using Code.UI.ModeChoose;
using Roamly.Engine;

namespace Code.Airplane.Tests;

public sealed class ModeChoiceTests : IDisposable
{
    HomeStage _stage = new();

    public void Dispose() => _stage.Dispose();

    ModeChoseElementFacade[] Rows => [.. _stage.Find<ModeChoseElementFacade>().OrderBy(row => -row.Transform.Position.Y)];

    [Fact]
    public void A_finished_place_can_be_played_in_each_mode_once_the_one_before_is_finished()
    {
        string harbour = _stage.Config.GetLevel(0).ID;
        Win(_stage.Progress, harbour);
        _stage.Progress.SetIter(1);
        _stage.Services.Resolve<IDoubleProgress>().GetData(harbour).FindItem.AddRange(["one", "two"]);
        _stage.Prefs.SetMetaIter(0);
        _stage.Open();
        // The place to which the player has come has only one way.
        _stage.Turn(1 - _stage.Front.Iter);
        Assert.False(_stage.Front.MedalTab.Object.IsActive);
        _stage.Turn(-1);
        Assert.Equal((true, true, false, false), Medals());

        OpenChoice();
        Assert.Equal([$"{Window.ModeChoose}"], _stage.Asked);
        Assert.Equal([true, true, false], Rows.Select(row => row.Play != null));
        Assert.Equal(["30/30", "2/60"], Rows.Take(2).Select(row => row.Object.GetBelow<UI.Look.BarLook>()!.Label!.Text));

        // Two clicks are one start, and it does not move the player on the journey.
        _stage.Tap(Rows[1].Play!);
        _stage.Tap(Rows[1].Play!);
        Assert.Equal([$"{Window.ModeChoose}", $"{SceneLoader.Name.Double} {harbour}"], _stage.Asked);
        Assert.False(_stage.Started!.IsJourney);
    }

    [Fact]
    public void All_medals_show_and_all_modes_can_be_played_again_when_everything_was_won()
    {
        WinHarbour();
        Assert.Equal((true, true, true, true), Medals());
        OpenChoice();
        Assert.Equal([true, true, true], Rows.Select(row => row.Play != null));

        // Who goes on with the next play sees how far it is.
        _stage.Services.Resolve<IBWProgress>().GetData("it_harbour").FindItem.Add("one");
        _stage.Tap(_stage.Find<ModeChooseFacade>().Single().PopUp.Window.Close!);
        _stage.Host.Run(60);
        OpenChoice();
        Assert.Equal(["Classic 30/30", "Double 60/60", "Black & white 1/30"], Rows.Select(Read));

        // The same place in the next pass is another step of the journey.
        Assert.False(_stage.Services.Resolve<ICompleteReader>().IsCompleted(_stage.Config.Progression.Count));
    }

    /// <summary>Then the others, each once. What was won in a form on the way to the place counts there, too.</summary>
    [Theory]
    [InlineData("fr_print_BW", "BlackAndWhite", "Black & white 60/60, Double 0/60, Classic")]
    [InlineData("it_harbour_Double", "Double", "Double 60/60, Classic 30/30, Black & white 0/30")]
    public void First_comes_the_form_in_which_the_journey_visits_the_place(string id, string scene, string rows)
    {
        int iter = _stage.Config.GetLevelIter(id) - 1;
        for (int i = 0; i <= iter; i++)
            Win(_stage.Progress, _stage.Config.GetLevel(i).ID);
        _stage.Progress.SetIter(iter + 1);
        _stage.Prefs.SetMetaIter(iter);
        _stage.Open();
        Assert.Equal((true, scene == "Double", scene == "Double", scene != "Double"), Medals());

        OpenChoice();
        Assert.Equal(rows, string.Join(", ", Rows.Select(Read)));
        _stage.Tap(Rows[0].Play!);
        Assert.Equal($"{scene} {id}", _stage.Asked[^1]);
        Assert.True(_stage.Started!.IsJourney);
    }

    [Theory]
    [InlineData("MiddleAgeit_harbour Apocalypseit_harbour", "Middle Ages 0/30, Apocalypse")]
    [InlineData("Apocalypseit_harbour", "Apocalypse 0/30")]
    [InlineData("MiddleAgeno_market Apocalypseit_harbours", "")]
    public void Themes_are_offered_where_they_are_listed_and_there_is_a_level(string listed, string rows)
    {
        foreach (var (width, height) in new[] { (1080, 1920), (1920, 1080) })
        {
            _stage.Dispose();
            _stage = new(width, height, false, "MiddleAgeit_harbour", "Apocalypseit_harbour");
            PelloqManager.Instance.Config.Record.event_progression = Json.Write(new Progression { Levels = listed.Split(' ') });
            WinHarbour();
            OpenChoice();
            Assert.Equal(rows, string.Join(", ", Rows.Skip(3).Select(Read)));
            // However many there are, all can be reached.
            var last = _stage.OnScreen(Rows[^1]);
            Assert.InRange(last.Y, 0, height - 80);
            if (rows == "")
                continue;
            _stage.Tap(Rows[3].Play!);
            Assert.Equal($"Game {listed.Split(' ')[0]}", _stage.Asked[^1]);
            Assert.False(_stage.Started!.IsJourney);
        }
    }

    [Fact]
    public void A_locked_way_names_all_that_is_missing()
    {
        _stage.Dispose();
        _stage = new(more: "MiddleAgeit_harbour");
        PelloqManager.Instance.Config.Record.event_progression = Json.Write(new Progression { Levels = ["MiddleAgeit_harbour"] });
        Win(_stage.Progress, "it_harbour");
        _stage.Progress.SetIter(1);
        _stage.Prefs.SetMetaIter(0);
        _stage.Open();
        OpenChoice();
        Assert.Equal(
            ["Finish Double first", "Finish Double + Black & white first"],
            Rows.Where(row => row.Play == null).Select(row => row.Object.GetAllBelow<Label>()[1].Text)
        );
    }

    static void Win(IProgress progress, string id) => progress.GetData(id).Loop = 1;

    /// <summary>In every form, and comes home.</summary>
    void WinHarbour()
    {
        string harbour = _stage.Config.GetLevel(0).ID;
        foreach (
            var progress in new IProgress[]
            {
                _stage.Progress,
                _stage.Services.Resolve<IDoubleProgress>(),
                _stage.Services.Resolve<IBWProgress>(),
            }
        )
            Win(progress, harbour);
        _stage.Progress.SetIter(1);
        _stage.Open();
        _stage.Turn(-_stage.Front.Iter);
    }

    void OpenChoice()
    {
        _stage.Tap(_stage.Front.Photo);
        _stage.Host.Run(60);
    }

    static string Read(ModeChoseElementFacade row)
    {
        string name = row.Object.GetAllBelow<Label>()[0].Text;
        return row.Play == null ? name : $"{name} {row.Object.GetBelow<UI.Look.BarLook>()!.Label!.Text}";
    }

    (bool Tab, bool Classic, bool Double, bool Grey) Medals()
    {
        var medals = _stage.Front.MedalTab;
        return (
            medals.Object.IsActive,
            medals.ClassicElement.Front.IsActive,
            medals.DoubleElement.Front.IsActive,
            medals.BWElement.Front.IsActive
        );
    }
}

using Code.UI.ModeChoose;

namespace Code.Airplane.Tests;

public sealed class ModeChoiceTests : IDisposable
{
    readonly HomeStage _stage = new();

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

        _stage.Tap(_stage.Front.Photo);
        _stage.Host.Run(60);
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
        Assert.Equal((true, true, true, true), Medals());
        _stage.Tap(_stage.Front.Photo);
        _stage.Host.Run(60);
        Assert.Equal([true, true, true], Rows.Select(row => row.Play != null));

        // The same place in the next pass is another step of the journey.
        Assert.False(_stage.Services.Resolve<ICompleteReader>().IsCompleted(_stage.Config.Progression.Count));
    }

    static void Win(IProgress progress, string id) => progress.GetData(id).Loop = 1;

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

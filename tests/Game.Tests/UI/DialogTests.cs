using Roamly.Engine;

namespace Code.Tests;

public sealed class DialogTests : IDisposable
{
    readonly WindowStage _stage = new();
    readonly List<string> _heard = [];

    public void Dispose() => _stage.Dispose();

    public static TheoryData<Window> Dialogs =>
        [
            Window.ProgressLockPopup,
            .. WindowTemplates.Entries.Select(entry => entry.Type).Where(type => type.ToString().EndsWith("Dialog")),
        ];

    [Theory]
    [MemberData(nameof(Dialogs))]
    public void Each_answer_closes_the_dialog_and_calls_what_was_said_last(Window type)
    {
        foreach (bool accept in new[] { true, false })
        {
            var dialog = _stage.Windows.CreateWindow<IDialog>(type, includeSafeArea: false);
            dialog.SetAcceptCallback(() => _heard.Add("replaced"));
            dialog.SetAcceptCallback(() => _heard.Add($"accepted, {_stage.Windows.ActiveWindowsCount} open"));
            dialog.SetDenyCallback(() => _heard.Add($"denied, {_stage.Windows.ActiveWindowsCount} open"));
            _stage.Host.Run(40);
            var facade = _stage.Windows.GetRoot().Object.GetBelow<DialogFacade>()!;
            var answer = accept ? facade.Accept : facade.Close;
            if (answer != null)
            {
                _stage.Tap(answer);
                _stage.Tap(answer);
                _stage.Host.Run(20);
                Assert.Equal([accept ? "accepted, 0 open" : "denied, 0 open"], _heard);
                Assert.False(facade.Exists());
            }
            _heard.Clear();
        }
    }

    [Fact]
    public void What_nobody_waits_for_any_more_is_not_called()
    {
        using var life = new CancellationTokenSource();
        var dialog = _stage.Windows.CreateWindow<IDialog>(WindowTemplates.SceneLoadFailed, includeSafeArea: false);
        dialog.SetAcceptCallback(() => _heard.Add("accepted"), life.Token);
        life.Cancel();
        _stage.Windows.GetRoot().Object.GetBelow<DialogFacade>()!.Accept!.Click();
        _stage.Host.Run(20);
        Assert.Equal((0, 0), (_heard.Count, _stage.Windows.ActiveWindowsCount));
    }

    [Fact]
    public void A_window_that_is_taken_away_while_it_leaves_gives_no_answer()
    {
        var dialog = _stage.Windows.CreateWindow<IDialog>(WindowTemplates.SceneLoadFailed, includeSafeArea: false);
        dialog.SetAcceptCallback(() => _heard.Add("accepted"));
        _stage.Windows.GetRoot().Object.GetBelow<DialogFacade>()!.Accept!.Click();
        _stage.Host.Run(5);
        _stage.Windows.CloseAll();
        _stage.Host.Run(20);
        Assert.Equal((0, null), (_heard.Count, _stage.Host.LastError));
    }
}

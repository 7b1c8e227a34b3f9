using Code.Tests;
using Roamly.Engine;

namespace Code.Airplane.Tests;

public sealed class RatingTests : IDisposable
{
    readonly PlayedGame _game = new(arguments: ["config=try/rate.json"]);
    readonly List<string> _opened = [];

    public RatingTests() =>
        _game.Host.App.Computer.Open = page =>
        {
            _opened.Add(page);
            return Task.FromResult(true);
        };

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_player_is_asked_once_after_the_show_for_a_place_that_was_won()
    {
        Assert.Null(Dialog);
        ComeHomeFrom(0);
        // The first win also brings the daily gifts, and these come first.
        _game.Host.RunUntil(() => _game.Find<DailyRewardFacade>() != null);
        _game.Host.Run(60);
        Assert.Null(Dialog);
        _game.Find<PopUp>()!.Window.Close!.Click();
        _game.Host.RunUntil(() => Dialog != null);
        Assert.True(_game.Get<Prefs>().WasRateUsShown());
        _game.Host.Run(60);
        Dialog!.Accept!.Click();
        _game.Host.RunUntil(() => Dialog == null);
        Assert.EndsWith("help.html#rate", Assert.Single(_opened));

        ComeHomeFrom(1);
        _game.Host.RunUntil(() => !_game.Get<MetaConfig>().IsCompleteAnimation());
        _game.Host.Run(120);
        Assert.Null(Dialog);
    }

    DialogFacade? Dialog => _game.Find<DialogFacade>();

    void ComeHomeFrom(int iter)
    {
        _game.Get<IProgress>().GetData(iter)!.Loop = 1;
        _game.Get<IProgress>().SetIter(iter + 1);
        _game.Get<MetaConfig>().SetCompleteAnimation(iter);
        var load = _game.Get<ISceneLoader>().LoadMenu();
        _game.Host.RunUntil(() => load.IsCompleted);
    }
}

using Code.Logic;
using Code.Services.LateInitializeService;
using Roamly.Engine;

namespace Code.Tests;

public sealed class LevelOrderTests
{
    /// <summary>
    /// Things are hidden before they are counted, and counted before the bar makes cells for them. A wrong order starts without an
    /// error and goes wrong at a later find.
    /// </summary>
    [Fact]
    public void The_parts_of_a_level_begin_in_their_order()
    {
        using var game = new PlayedGame();
        game.Play(0);
        Assert.Equal("Hint Items ProgressBar ScrollBar InfoPanel", Begin<ILateInitializable>(game));
        Assert.Equal(
            "WinObserver WinAnimator CoreFX ItemPickAnimator ScrollBar MapBorder ClickDispatcher InputObserversBridge CameraInput",
            Begin<ILifecycle>(game)
        );
    }

    static string Begin<T>(PlayedGame game)
        where T : class =>
        string.Join(' ', game.Find<SceneContext>()!.Container.ResolveOwn<T>().Select(static part => part.GetType().Name));
}

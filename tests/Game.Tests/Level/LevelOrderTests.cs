using Roamly.Engine;

namespace Code.Tests;

public sealed class LevelOrderTests
{
    /// <summary>
    /// Things are counted before the bar makes cells for them, and a win is noticed before anything flies. A wrong order starts
    /// without an error and goes wrong at a later find. Parts that are not named here may begin anywhere.
    /// </summary>
    [Fact]
    public void The_parts_of_a_level_begin_in_their_order()
    {
        using var game = new PlayedGame();
        game.Play(0);
        Begin<ILateInitializable>(typeof(Hint), typeof(Items), typeof(ProgressBar), typeof(ScrollBar), typeof(InfoPanel));
        Begin<ILifecycle>(
            typeof(WinObserver),
            typeof(WinAnimator),
            typeof(CoreFX),
            typeof(ItemPickAnimator),
            typeof(ScrollBar),
            typeof(MapBorder),
            typeof(InputObserversBridge),
            typeof(CameraInput)
        );

        void Begin<T>(params Type[] parts)
            where T : class =>
            Assert.Equal(
                parts,
                game.Find<SceneContext>()!.Container.ResolveOwn<T>().Select(part => part.GetType()).Where(parts.Contains)
            );
    }
}

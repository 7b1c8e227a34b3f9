using Code.Core;
using Code.Core.Life;
using Code.Logic;
using Code.UI;

namespace Code.Tutorial;

/// <summary>
/// Something that the guide shows in a level. It ends when the player has done it, with the win, with an error or with the scene, and gives
/// back everything that it took. A won level teaches nothing.
/// </summary>
public abstract class Lesson(IWinObserver winObserver, GameUI hud, ILifeEditor? lives) : IDisposable
{
    CancellationTokenSource? _life;

    public void Dispose() => End();

    /// <summary>What a miss costs stands still; who ends the last lesson lets it go on.</summary>
    protected void Run(Func<CancellationToken, Task> teach)
    {
        End();
        if (winObserver.IsCompleted)
            return;
        lives?.Stop();
        _life = new();
        winObserver.Win += End;
        TeachAsync(teach, _life.Token).Forget();
    }

    protected virtual void GiveBack() { }

    protected static async Task Pressed(Button button, CancellationToken ct)
    {
        bool isPressed = false;
        button.Clicked += Press;
        try
        {
            await Step.Until(() => isPressed, ct);
        }
        finally
        {
            button.Clicked -= Press;
        }

        void Press() => isPressed = true;
    }

    protected void End()
    {
        if (_life == null)
            return;
        winObserver.Win -= End;
        var life = _life;
        _life = null;
        GiveBack();
        life.Cancel();
        life.Dispose();
    }

    async Task TeachAsync(Func<CancellationToken, Task> teach, CancellationToken ct)
    {
        try
        {
            await teach(ct);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // The guide is lost for this time, but the player can go on alone.
            Log.Unhandled(error);
            End();
            hud.Setup();
            lives?.Start();
        }
    }
}

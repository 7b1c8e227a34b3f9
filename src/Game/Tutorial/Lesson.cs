namespace Code.Tutorial;

/// <summary>
/// Something that the guide shows in a level. It ends when the player has done it, with the win, with an error or with the scene,
/// and gives back everything that it took. A won level teaches nothing.
/// </summary>
public abstract class Lesson(IWinObserver winObserver, GameUI hud, ILifeEditor? lives) : IDisposable
{
    /// <summary>Seconds after which the guide goes on, whether the player has found something alone or not.</summary>
    const float Patience = 25;

    CancellationTokenSource? _life;

    protected GameUI Hud { get; } = hud;

    /// <summary>What a miss costs: it stands still from the first lesson to the last one.</summary>
    protected ILifeEditor? Lives { get; } = lives;

    protected bool IsWon => winObserver.IsCompleted;

    public void Dispose() => End();

    protected void Run(Func<CancellationToken, Task> teach)
    {
        End();
        if (IsWon)
            return;
        Lives?.Stop();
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

    /// <summary>Between two lessons the player finds something alone: nobody wants to be stopped at each step.</summary>
    protected static Task FindAlone(ILevel level, CancellationToken ct)
    {
        var (left, since) = (level.Left, Time.Now);
        return Step.Until(() => level.Left < left || Time.Now - since > Patience, ct);
    }

    /// <summary>What the lesson shows, in the layer of the interface.</summary>
    protected static T ViewOf<T>(IInstantiationOperation shown)
        where T : class
    {
        shown.Result!.SetLayerBelow(Layers.UI);
        return shown.Result!.Get<T>()!;
    }

    /// <summary>
    /// Takes away what the lesson has shown. What is destroyed can be seen until the end of the frame, and a window that opens
    /// now would keep it behind its frosted glass.
    /// </summary>
    protected static void Remove(ref IInstantiationOperation? shown)
    {
        if (shown?.Result is { IsDestroyed: false } view)
            view.IsActive = false;
        shown?.Dispose();
        shown = null;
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
            Hud.Setup();
            Lives?.Start();
        }
    }
}

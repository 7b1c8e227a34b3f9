namespace Code.Core.PvP;

/// <summary>Changes its mind by chance at each stage of the match.</summary>
public sealed class BotWish(IPvPStateTracker stages, BotWish.Settings settings) : IBotWish, IInitializable, IDisposable
{
    public event Action<bool>? Update;

    public bool IsTryWin { get; private set; }

    public void Initialize()
    {
        stages.CompleteState += OnStage;
        Draw();
    }

    public void Dispose() => stages.CompleteState -= OnStage;

    void OnStage(int index, bool isPlayer) => Draw();

    void Draw()
    {
        IsTryWin = Chance.Range(0f, 1f) <= settings.DefaultPercent;
        Update?.Invoke(IsTryWin);
    }

    public sealed class Settings
    {
        /// <summary>How often it wants to win, from 0 to 1.</summary>
        public float DefaultPercent = .25f;
    }
}

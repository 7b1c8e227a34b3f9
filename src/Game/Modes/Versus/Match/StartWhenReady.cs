using Code.Logic;

namespace Code.Core.PvP;

/// <summary>Lets both sides begin as soon as the level plays, when nobody flies to his place before.</summary>
public sealed class StartWhenReady : IPvPGameStart, IPostPlay
{
    public event Action? GameStart;

    public void PostPlay() => GameStart?.Invoke();
}

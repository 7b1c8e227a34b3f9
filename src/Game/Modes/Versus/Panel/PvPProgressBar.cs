using Code.Logic;

namespace Code.Core.PvP;

/// <summary>
/// The way to the cup, with a pin and a fill for each side. The shorter fill lies over the longer one. The player's pin lies in
/// front until the rival takes the lead.
/// </summary>
public sealed class PvPProgressBar : Component
{
    public float BounceDuration = .3f,
        BounceSize = 1.3f;

    /// <summary>The pins stand at the start, wherever that is. What hangs on them swells when they come forward.</summary>
    public RectTransform Player = null!,
        Enemy = null!;

    public BarLook PlayerFill = null!,
        EnemyFill = null!;

    ILevel _level = null!;
    IBotTracker? _bot;
    IPlayerTracker? _player;
    float _start;
    bool _isPlayerWin = true;

    public void Construct(ILevel level, IBotTracker bot, IPlayerTracker player)
    {
        (_level, _bot, _player) = (level, bot, player);
        _start = Player.AnchoredPosition.X;
        bot.UpdateScore += UpdateBotScore;
        player.UpdateScore += UpdatePlayerScore;
    }

    protected override void OnDestroyed()
    {
        _bot?.UpdateScore -= UpdateBotScore;
        _player?.UpdateScore -= UpdatePlayerScore;
    }

    void UpdatePlayerScore(int score)
    {
        Advance(Player, PlayerFill, score);
        UpdateLayers(score, _bot!.GetScore());
    }

    void UpdateBotScore(int score)
    {
        Advance(Enemy, EnemyFill, score);
        UpdateLayers(_player!.GetScore(), score);
    }

    void Advance(RectTransform pin, BarLook fill, int score)
    {
        float way = Math.Min(1, score / (float)_level.GetAllItem().Count);
        fill.GrowTo(way);
        // It may still be on its way to the find before.
        Tween.KillAll(pin);
        pin.MoveAnchoredXTo(_start + Rect.Width * way, BarLook.GrowTime).With(Ease.Out);
    }

    void UpdateLayers(int player, int bot)
    {
        (player > bot ? EnemyFill : PlayerFill).Transform.MoveToFront();
        if (player == bot && !_isPlayerWin)
            BringForward(Player, isPlayer: true);
        else if (player + 1 == bot && _isPlayerWin)
            BringForward(Enemy, isPlayer: false);
    }

    void BringForward(RectTransform pin, bool isPlayer)
    {
        _isPlayerWin = isPlayer;
        pin.MoveToFront();
        pin.Children[0].Beat(BounceSize, BounceDuration);
    }
}

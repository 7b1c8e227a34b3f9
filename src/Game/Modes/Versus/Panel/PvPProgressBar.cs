namespace Code.Core.PvP;

/// <summary>
/// The way to the cup, with a pin and a fill for each side. The shorter fill lies over the longer one. The player's pin lies in
/// front until the rival takes the lead. Where they meet they lean apart, so that both faces can be seen.
/// </summary>
public sealed class PvPProgressBar : Component
{
    /// <summary>How far pins lean that stand at the same place, in degrees, and from what distance on they stand straight.</summary>
    const float Lean = 27,
        Apart = 72;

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
        (Player.LocalAngle, Enemy.LocalAngle) = (Lean, -Lean);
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
        PlayerFill.GrowTo(WayOf(score));
        UpdatePins(score, _bot!.GetScore());
    }

    void UpdateBotScore(int score)
    {
        EnemyFill.GrowTo(WayOf(score));
        UpdatePins(_player!.GetScore(), score);
    }

    float WayOf(int score) => Math.Min(1, score / (float)_level.GetAllItem().Count);

    /// <summary>Whoever is ahead leans forward.</summary>
    void UpdatePins(int player, int bot)
    {
        float own = Rect.Width * WayOf(player),
            other = Rect.Width * WayOf(bot),
            lean = Lean * Math.Max(0, 1 - Math.Abs(own - other) / Apart) * (player >= bot ? 1 : -1);
        Advance(Player, own, lean);
        Advance(Enemy, other, -lean);
        UpdateLayers(player, bot);
    }

    void Advance(RectTransform pin, float way, float lean)
    {
        // It may still be on its way to the find before.
        Tween.KillAll(pin);
        pin.MoveAnchoredXTo(_start + way, BarLook.GrowTime).With(Ease.Out);
        pin.TurnTo(lean, BarLook.GrowTime).With(Ease.Out);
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

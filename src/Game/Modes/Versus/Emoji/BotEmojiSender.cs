namespace Code.Core.PvP;

/// <summary>
/// Lets the rival show how it feels when somebody has got ahead, a moment later and not always. The computer under its own name
/// has no feelings.
/// </summary>
public sealed class BotEmojiSender(
    EmojiElementFacade bubble,
    IBotTracker bot,
    IPlayerTracker player,
    PvPCoreConfig match,
    BotEmojiSender.Settings settings
) : IInitializable, IDisposable
{
    CancellationTokenSource? _sendCTS;

    public void Initialize()
    {
        if (match.WithAI)
            return;
        bot.UpdateScore += OnBotCollect;
        player.UpdateScore += OnPlayerTracker;
    }

    public void Dispose()
    {
        bot.UpdateScore -= OnBotCollect;
        player.UpdateScore -= OnPlayerTracker;
        _sendCTS?.CancelAndDispose();
    }

    void OnPlayerTracker(int score) => Consider(score - bot.GetScore(), settings.Good);

    void OnBotCollect(int score) => Consider(score - player.GetScore(), settings.Bad);

    void Consider(int lead, IReadOnlyList<Art.Icon> moods)
    {
        if (Chance.Range(0f, 1f) > settings.Percent || lead != settings.Offset)
            return;
        // One that was still on its way is outdated.
        _sendCTS?.CancelAndDispose();
        _sendCTS = new();
        ShowEmoji(moods[Chance.Range(0, moods.Count)], _sendCTS.Token).Forget();
    }

    async Task ShowEmoji(Art.Icon mood, CancellationToken ct)
    {
        await Step.Delay((int)(Chance.Range(settings.DelayMin, settings.DelayMax) * 1000), ct);
        bubble.Show(mood);
    }

    public sealed class Settings
    {
        /// <summary>The lead that moves the rival.</summary>
        public int Offset = 2;

        /// <summary>How often it says so.</summary>
        public float Percent = .6f;

        public float DelayMin = .6f,
            DelayMax = 1.8f;

        /// <summary>When the player is ahead, and when it is ahead itself.</summary>
        public IReadOnlyList<Art.Icon> Good = [Art.Emoji.Wow, Art.Emoji.Thinking, Art.Emoji.Sorry],
            Bad = [Art.Emoji.Wink, Art.Emoji.Cool, Art.Emoji.Smile];
    }
}

namespace Code.Core.PvP;

/// <summary>
/// The rival whom a new player meets. It needs longer for each thing, as everybody does, and keeps near the player: it hurries
/// when it is behind and takes its time when it leads.
/// </summary>
/// <param name="total">How many things there are to find.</param>
public sealed class Bot(IPvPGameStart start, IPlayerTracker player, IBotTimer timer, Bot.Settings settings, int total)
    : IInitializable,
        IDisposable
{
    int _score,
        _playerScore;

    public void Initialize()
    {
        start.GameStart += SearchOn;
        player.UpdateScore += OnPlayerFound;
        timer.WakeUp += OnFound;
    }

    public void Dispose()
    {
        start.GameStart -= SearchOn;
        player.UpdateScore -= OnPlayerFound;
        timer.WakeUp -= OnFound;
    }

    void SearchOn() => timer.SetTime(settings.RandomizeTime(_score, total));

    void OnPlayerFound(int score)
    {
        _playerScore = score;
        AdaptPace();
    }

    void OnFound()
    {
        _score++;
        AdaptPace();
        SearchOn();
    }

    void AdaptPace() => timer.SetScale(settings.EvaluateScale(_score - _playerScore));

    public sealed class Settings
    {
        /// <summary>Between these two the time for each find lies.</summary>
        public Graph Max = new(1, 5, 3, 8),
            Min = new(.3f, 2, 3, 4);

        /// <summary>How many times as slow the rival can get.</summary>
        public float MinScale = .6f,
            MaxScale = 1.8f;

        /// <summary>The lead, in things, at which it plays at its own pace.</summary>
        public int KShift = -1;

        /// <summary>How much slower it gets with each thing more.</summary>
        public float KScale = .3f;

        /// <summary>Seconds until the next find, for somebody who has found so many of all things.</summary>
        public float RandomizeTime(int score, int total) => Chance.Range(Min.Evaluate(score, total), Max.Evaluate(score, total));

        /// <summary>How fast the countdown runs with this lead.</summary>
        public float EvaluateScale(int lead) => 1 / Math.Clamp(1 - KScale * (KShift - lead), MinScale, MaxScale);

        /// <summary>Seconds for a find: a straight line that bends upwards behind C.</summary>
        public sealed record Graph(float A, float B, float C, float D)
        {
            /// <summary>The number of things for which the values hold as they are.</summary>
            const float Usual = 60;

            public float Evaluate(int score, int total)
            {
                float x = score * total / Usual,
                    bend = Math.Max(0, x - C);
                return D + (x * A + B * bend * bend);
            }
        }
    }
}

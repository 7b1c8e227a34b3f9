using System.Globalization;

namespace Code.Core.PvP;

/// <summary>Where the score of one side stands. It beats once when it has grown.</summary>
public abstract class ScoreFacade : Component
{
    const float BeatTime = .24f,
        BeatSize = 1.35f;

    int _shown;

    protected abstract Label Label { get; }

    public void Show(int score)
    {
        Label.Text = score.ToString(CultureInfo.InvariantCulture);
        if (score > _shown && Object.IsActiveInScene)
            Label.Transform.Beat(BeatSize, BeatTime);
        _shown = score;
    }
}

/// <summary>The player's side.</summary>
public sealed class PvPPlayerScoreFacade : ScoreFacade
{
    public Label Score = null!;

    protected override Label Label => Score;
}

/// <summary>The rival's side.</summary>
public sealed class BotGameFacade : ScoreFacade
{
    public Label Count = null!;

    protected override Label Label => Count;
}

using System.Globalization;

namespace Code.Core.PvP;

/// <summary>Shows how many matches somebody has won or lost.</summary>
public abstract class CountView : Component
{
    public Label Count = null!;

    /// <summary>Whether it says in words what was won, where no other words do.</summary>
    public bool IsInWords;

    protected void Show(int count, ILocalization? texts = null)
    {
        if (IsInWords && texts != null)
            Write(texts, Count, count);
        else
            Count.Text = count.ToString(CultureInfo.InvariantCulture);
    }

    internal static void Write(ILocalization texts, Label label, int wins) => texts.Write(label, "ui_wins", wins);
}

/// <summary>What the rival claims to have won.</summary>
public sealed class OpponentWinView : CountView
{
    public void Construct(PvPCoreConfig match, ILocalization? texts) => Show(match.GetOpponentData().Win, texts);
}

public sealed class PlayerWinView : CountView
{
    public void Construct(Prefs prefs, ILocalization? texts) => Show(prefs.GetPvPProgress().Win, texts);
}

public sealed class PlayerLoseView : CountView
{
    public void Construct(Prefs prefs) => Show(prefs.GetPvPProgress().Lose);
}

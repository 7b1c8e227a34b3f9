namespace Code.Tutorial;

/// <summary>The card on which the guide speaks. Its tip points at what she means.</summary>
public sealed class GuideCard : Component
{
    public const float Width = 940,
        Height = 250;

    /// <summary>How much of the words' height the title takes when there is a line below it.</summary>
    const float TitleShare = .46f;

    public Image Paper = null!;
    public Label Title = null!,
        Line = null!;

    /// <summary>Where the words are, seen from the middle of the card.</summary>
    public Box Words;

    /// <summary>What is meant, in a cell on the right, if the card has one.</summary>
    public Image? Thing;

    /// <summary>Says something else, in every language.</summary>
    /// <param name="title">The id of its text.</param>
    /// <param name="line">The same for the smaller words below it; there need be no such text.</param>
    public void Say(ILocalization texts, string title, string line)
    {
        texts.Write(Title, title);
        Line.Text = "";
        texts.Write(Line, () => texts.Get(line));
        Lay();
    }

    /// <summary>Points at something so far to the right of the card's middle, below the card or above it.</summary>
    public void PointAt(float x, bool up) =>
        Paper.Art = new Drawn(new Art.GuideCard { Arrow = MathF.Round(x) / Width + .5f, Up = up });

    protected override void OnEnabled() => Lay();

    /// <summary>A title alone has all the room.</summary>
    void Lay()
    {
        bool isAlone = Line.Text.Length == 0;
        float title = isAlone ? Words.Height : Words.Height * TitleShare;
        Put(Title, Words.Max.Y - title, title);
        Put(Line, Words.Min.Y, Words.Height - title);
        Line.Object.IsActive = !isAlone;
    }

    void Put(Label label, float bottom, float height)
    {
        label.Rect.AnchorMin = label.Rect.AnchorMax = new(.5f);
        label.Rect.SizeDelta = new(Words.Width, height);
        label.Rect.AnchoredPosition = new(Words.Centre.X, bottom + height / 2);
    }
}

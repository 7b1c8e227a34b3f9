namespace Code.UI.Look;

/// <summary>Big words on an arc whose letters drop in one after the other.</summary>
public sealed class Cheer : Component
{
    const float DropTime = .35f,
        Step = .04f;

    public string TextId = "";
    public Place Place;
    public float Letters = 148,
        Bend = 40;

    /// <summary>Seconds before the first letter.</summary>
    public float Delay;

    /// <summary>First all edges, then all faces, so that no letter lies under its neighbour's outline.</summary>
    public void Drop(string words)
    {
        foreach (var old in Transform.Children)
            old.Object.Destroy();
        var letters = new Art.ArchedText(words, Letters, Bend) { Language = RoleFont.Spoken }.Apart(Place);
        int count = letters.Count / 2;
        for (int i = 0; i < letters.Count; i++)
        {
            var (letter, box, turned) = letters[i];
            var image = Object.Image(letter, box);
            image.TakesHits = false;
            image.Transform.LocalAngle = -turned;
            image.Transform.ScaleTo(1, DropTime).From(Vector3.Zero).With(Ease.Back).Delay(Delay + i % count * Step);
        }
    }

    void Construct(ILocalization? texts)
    {
        if (texts?.GetLocalizedString(TextId) is { } words)
            Drop(words);
    }
}

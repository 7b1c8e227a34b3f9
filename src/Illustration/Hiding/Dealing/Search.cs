namespace Roamly.Illustration;

/// <summary>
/// What a player searches for in a picture: so many of each kind, as hard to find as wanted, from 0, for children, to 1.
/// </summary>
public sealed record Search(IReadOnlyList<ItemKind> Kinds, int Each, float Difficulty, int Seed = 1)
{
    const float FarApart = 600;

    /// <summary>The part of the picture in which everything lies.</summary>
    public SKRectI Part { get; init; } = SKRectI.Create(Stage.Width, Stage.Height);

    /// <summary>Chosen by eye: these things lie exactly here. Each counts as one of its kind.</summary>
    public IReadOnlyList<Pin> Pins { get; init; } = [];

    /// <summary>Where a kind looks silly. Whatever was dealt there goes elsewhere, all else stays where it is.</summary>
    public IReadOnlyList<Pin> Forbidden { get; init; } = [];

    /// <summary>Points at which no kind looks right. Only what was chosen by eye lies there.</summary>
    public IReadOnlyList<SKPointI> Refused { get; init; } = [];

    public bool IsRefused(HidingSpot spot) => Refused.Any(point => SKPoint.Distance(spot.Foot, point) < Pin.Reach);

    /// <summary>Whether the picture is searched without its colours: then only light and shape tell things apart.</summary>
    public bool IsGrey { get; init; }

    /// <summary>Spots where nothing may lie, because something else did in the same picture.</summary>
    public IReadOnlySet<int> Taken { get; init; } = new HashSet<int>();

    /// <summary>How hard its items are to find on average, as <see cref="HiddenItem.Difficulty"/> measures it.</summary>
    public float Aim => new HidingStyle(Difficulty).Mean;

    /// <summary>So many things may be where nothing tells why, besides those that were chosen by eye.</summary>
    public int MostIdle => (int)(new HidingStyle(Difficulty).Idle * Kinds.Count * Each);

    /// <summary>Two of a kind are never nearer than this. Where many of one kind share a small part, they come closer.</summary>
    public float Apart => MathF.Min(FarApart, .7f * MathF.Sqrt((float)Part.Width * Part.Height / Each));

    /// <summary>How near they may come in such a part if there is no other place left.</summary>
    internal float Closest => Apart < FarApart ? .6f * Apart : Apart;
}

/// <summary>A kind at a point of the picture.</summary>
public sealed record Pin(ItemKind Kind, SKPointI Point)
{
    public Nudge Nudge { get; init; } = Nudge.None;

    /// <summary>A picture that is drawn anew may move its hiding places by so much.</summary>
    public const float Reach = 36;

    public bool IsAt(HidingSpot spot) => Distance(spot) < Reach;

    public float Distance(HidingSpot spot) => SKPoint.Distance(spot.Foot, Point);
}

/// <summary>Something cannot be hidden as it was wished; the sentence says why. If a pin cannot be kept, it is named.</summary>
public sealed class HidingException(string sentence, Pin? pin = null) : Exception(sentence)
{
    public Pin? Pin => pin;
}

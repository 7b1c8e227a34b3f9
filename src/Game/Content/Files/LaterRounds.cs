using Roamly.Illustration;

namespace Roamly.Game.Content.Files;

/// <summary>Where the game hides things when a level is played again. Its own have gone by then, so the places may be theirs.</summary>
/// <param name="Points">The numbers of those hiding places at which nearly everything looks right, the best first.</param>
/// <param name="Unfit">
/// The kinds that would hardly be seen at some of these points, by the number of the place: not everybody can hold everything.
/// </param>
/// <param name="Kept">Places that somebody has chosen for one kind each. No other comes there.</param>
/// <param name="Pairs">The same for each visit in which everything is there twice: two places for every kind.</param>
/// <param name="Size">How large things are then, beside those that the game deals elsewhere; in pairs they stay as they are.</param>
public sealed record LaterRounds(
    IReadOnlyList<int> Points,
    IReadOnlyDictionary<int, IReadOnlyList<string>> Unfit,
    IReadOnlyList<KeptPlace> Kept,
    IReadOnlyList<IReadOnlyList<KeptPlace>> Pairs,
    float Size = 1
)
{
    /// <summary>For levels into which the game deals nothing.</summary>
    public static readonly LaterRounds None = new([], new Dictionary<int, IReadOnlyList<string>>(), [], []);

    /// <summary>How a thing stands there.</summary>
    /// <param name="nudge">How it was set right at its place.</param>
    public Nudge Fit(Nudge? nudge)
    {
        nudge ??= Nudge.None;
        return nudge with { Size = nudge.Size * Size };
    }
}

/// <summary>A hiding place that is kept for a kind of any collection.</summary>
/// <param name="Place">The number of the hiding place.</param>
/// <param name="Nudge">How the thing was set right there, if it was.</param>
public readonly record struct KeptPlace(string Kind, int Place, Nudge? Nudge = null);

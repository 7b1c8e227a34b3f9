using Roamly.Illustration;

namespace Roamly.Studio;

/// <summary>A level in the list of all challenges. Grade: 1 easy, 2 medium, 3 hard.</summary>
sealed record ChallengeSample(string Group, int Number, int Grade, string Place, Variant Moment);

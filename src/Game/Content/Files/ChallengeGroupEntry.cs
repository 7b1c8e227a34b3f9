namespace Roamly.Game.Content.Files;

/// <summary>What the game knows of a group of challenges before it shows it. Pictures are named by their content keys.</summary>
/// <param name="Title">The text key of its title.</param>
/// <param name="Icons">Some of the things that are searched in it.</param>
public sealed record ChallengeGroupEntry(
    string ID,
    string Title,
    string Preview,
    IReadOnlyList<string> Icons,
    IReadOnlyList<ChallengeEntry> Levels
);

/// <summary>The same of one of its levels.</summary>
/// <param name="Level">The key of its <see cref="LevelFile"/>.</param>
/// <param name="Difficulty">Easy, Medium or Hard.</param>
public sealed record ChallengeEntry(string ID, string Preview, string Level, int ItemsCount, string Difficulty);

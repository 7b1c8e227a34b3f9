namespace Roamly.Game.Content.Files;

/// <summary>The kinds of things that are searched in a match, picked from collections with their pictures.</summary>
public sealed record PackFile(IReadOnlyList<PackItem> Items);

/// <param name="Collection">The key of the <see cref="CollectionFile"/> that has this kind.</param>
public sealed record PackItem(string Kind, string Collection);

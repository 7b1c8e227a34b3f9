namespace Code.Challenges;

/// <summary>One kind that is to be found, and how many there are of it.</summary>
public readonly record struct ItemDescription(Sprite? Sprite, int Count);

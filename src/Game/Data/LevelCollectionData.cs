namespace Code.Data;

/// <summary>The pictures of a level's things, by their kinds.</summary>
public sealed class LevelCollectionData
{
    /// <summary>As they are shown in the bar and in panels.</summary>
    public Dictionary<string, Sprite> Sprites { get; set; } = [];

    /// <summary>As they lie in the picture.</summary>
    public Dictionary<string, Sprite> Game { get; set; } = [];

    /// <summary>What they cast on the ground there.</summary>
    public Dictionary<string, Sprite> Shadows { get; set; } = [];

    /// <summary>Both together. What both have looks as in the other one.</summary>
    public LevelCollectionData With(LevelCollectionData other) =>
        new()
        {
            Sprites = other.Sprites.UnionBy(Sprites, static kind => kind.Key).ToDictionary(),
            Game = other.Game.UnionBy(Game, static kind => kind.Key).ToDictionary(),
            Shadows = other.Shadows.UnionBy(Shadows, static kind => kind.Key).ToDictionary(),
        };
}

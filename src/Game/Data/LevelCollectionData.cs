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

    /// <summary>How those look in a window or in somebody's hands that lie everywhere else.</summary>
    public Dictionary<string, Sprite> Held { get; set; } = [];

    /// <summary>Both together. What both have looks as in the other one.</summary>
    public LevelCollectionData With(LevelCollectionData other) =>
        new()
        {
            Sprites = other.Sprites.UnionBy(Sprites, static kind => kind.Key).ToDictionary(),
            Game = other.Game.UnionBy(Game, static kind => kind.Key).ToDictionary(),
            Shadows = other.Shadows.UnionBy(Shadows, static kind => kind.Key).ToDictionary(),
            Held = other.Held.UnionBy(Held, static kind => kind.Key).ToDictionary(),
        };

    /// <summary>The same kinds, some of which look like kinds of another collection.</summary>
    public LevelCollectionData Disguised(IReadOnlyDictionary<string, string> looks, LevelCollectionData other)
    {
        return new()
        {
            Sprites = Exchange(static data => data.Sprites),
            Game = Exchange(static data => data.Game),
            Shadows = Exchange(static data => data.Shadows),
            Held = Exchange(static data => data.Held),
        };

        Dictionary<string, Sprite> Exchange(Func<LevelCollectionData, Dictionary<string, Sprite>> part)
        {
            var sprites = part(this).ToDictionary();
            foreach (var (kind, look) in looks)
            {
                sprites.Remove(kind);
                if (part(other).TryGetValue(look, out var sprite))
                    sprites[kind] = sprite;
            }
            return sprites;
        }
    }
}

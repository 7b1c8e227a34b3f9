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
        Mix(other, static (own, others) => others.UnionBy(own, static kind => kind.Key).ToDictionary());

    /// <summary>The same kinds, some of which look like kinds of another collection.</summary>
    public LevelCollectionData Disguised(IReadOnlyDictionary<string, string> looks, LevelCollectionData other) =>
        Mix(
            other,
            (own, others) =>
            {
                var sprites = own.ToDictionary();
                foreach (var (kind, look) in looks)
                {
                    sprites.Remove(kind);
                    if (others.TryGetValue(look, out var sprite))
                        sprites[kind] = sprite;
                }
                return sprites;
            }
        );

    LevelCollectionData Mix(
        LevelCollectionData other,
        Func<Dictionary<string, Sprite>, Dictionary<string, Sprite>, Dictionary<string, Sprite>> mix
    ) =>
        new()
        {
            Sprites = mix(Sprites, other.Sprites),
            Game = mix(Game, other.Game),
            Shadows = mix(Shadows, other.Shadows),
            Held = mix(Held, other.Held),
        };
}

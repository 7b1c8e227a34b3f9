namespace Code.Data;

/// <summary>One level of the main journey, as authored.</summary>
public sealed record LevelDescriptor : ILevelDescriptor
{
    /// <summary>Names this version of the level; order lists use it.</summary>
    public string UID = "";

    /// <summary>Names the level across its versions; progress hangs on it.</summary>
    public string ID = "";

    /// <summary>The text that names it. Its first two letters are its country.</summary>
    public string DisplayedName = "";

    public ContentReference? Preview,
        Ground,
        Level;

    /// <summary>How many items there are to find.</summary>
    public int ItemsCount;

    /// <summary>Whether it belongs to an event, so that the journey never comes to it.</summary>
    public bool IsOfEvent;

    public ContentReference? Flag;
    public QualityPreset[] Presets = [];

    /// <summary>How dark the middle tones of a picture become without colours.</summary>
    public const float GreyPower = 1.6f;

    /// <summary>
    /// How its picture looks without colours: brightness is raised to a power, and multiplied so that paper is white.
    /// </summary>
    public float ColorSwapPow = GreyPower,
        ColorSwapMul = 1;

    public string GetUID() => UID;

    /// <summary>The two letters of its country, in small letters.</summary>
    public string CountryCode => DisplayedName[..Math.Min(2, DisplayedName.Length)];

    /// <summary>The text that names its country.</summary>
    public string GetCountryName() => "county_" + CountryCode;

    public IEnumerable<ContentReference> GetContentReferences(LevelQuality quality) =>
        new[] { Level, Preview, Ground }.Where(reference => !reference.IsNullOrEmpty()).Concat(GetContentBackground(quality))!;

    public IEnumerable<ContentReference> GetContentBackground(LevelQuality quality) =>
        from preset in Presets
        where preset.Quality == quality
        from background in preset.Backgrounds
        where !background.IsNullOrEmpty()
        select background;
}

/// <summary>The backgrounds of a level in one quality.</summary>
public sealed class QualityPreset
{
    public LevelQuality Quality;
    public ContentReference?[] Backgrounds = [];
}

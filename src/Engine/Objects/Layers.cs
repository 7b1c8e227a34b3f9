namespace Roamly.Engine;

/// <summary>The layers of objects, by name and number. Cameras and picking choose by them.</summary>
public static class Layers
{
    static readonly string[] Names = ["Default", "UI", "Transfer_UI", "UI_Scroll_Ignore", "Difference Top", "Difference Bottom"];

    public const int Default = 0,
        UI = 1;

    /// <summary>A mask with every layer.</summary>
    public const int All = -1;

    /// <summary>The number of a layer; an unknown name is a mistake in the code.</summary>
    public static int Named(string name) =>
        Array.IndexOf(Names, name) is >= 0 and var number ? number : throw new ArgumentException($"No layer is called '{name}'.");

    /// <summary>A mask with just these layers.</summary>
    public static int Mask(params ReadOnlySpan<string> names)
    {
        int mask = 0;
        foreach (string name in names)
            mask |= 1 << Named(name);
        return mask;
    }
}

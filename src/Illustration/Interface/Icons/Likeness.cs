namespace Roamly.Illustration.Interface;

/// <summary>Whom a face shows, or a name suits. Lists of rivals hold the numbers.</summary>
public enum Likeness
{
    /// <summary>An animal, or a name for everybody.</summary>
    Anybody,

    /// <summary>Also a girl.</summary>
    Woman,

    /// <summary>Also a boy.</summary>
    Man,
}

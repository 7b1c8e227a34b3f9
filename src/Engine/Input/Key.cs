namespace Roamly.Engine;

/// <summary>The keys that mean something to the game, by what is written on them. Letters for texts come as texts.</summary>
public enum Key
{
    Other,
    Enter,
    Escape,
    Space,
    Tab,
    Backspace,
    Delete,
    Home,
    End,
    PageUp,
    PageDown,
    Left,
    Right,
    Up,
    Down,
    Shift,
    Control,
    Alt,

    /// <summary>
    /// Copies, cuts, pastes, selects all, takes back; with <see cref="Control"/> (on a Mac its own key counts as that).
    /// </summary>
    A,
    C,
    V,
    X,
    Z,

    /// <summary>Opens the developer's console.</summary>
    Console,
}

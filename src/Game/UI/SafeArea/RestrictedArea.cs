namespace Code.UI;

/// <summary>A strip along one edge of the screen that somebody has reserved.</summary>
public readonly record struct RestrictedArea(ScreenEdge Edge, float Size);

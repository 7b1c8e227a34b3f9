namespace Code.Input;

/// <summary>How far the wheel has turned in this frame, and where the mouse is.</summary>
public readonly record struct PositionedDelta(float Delta, Vector2 Position);

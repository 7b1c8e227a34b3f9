namespace Code.UI.Spin;

/// <summary>A sector of the wheel.</summary>
/// <param name="Weight">How often it is hit, beside the others.</param>
public readonly record struct SpinItem(HintType Type, int Count, int Weight);

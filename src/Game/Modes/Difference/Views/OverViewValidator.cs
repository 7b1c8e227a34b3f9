namespace Code.Difference;

/// <summary>Accepts what happens on one of the views, if nothing lies in front of it.</summary>
public sealed class OverViewValidator(IReadOnlyList<DifferenceGameSideView> views) : IInputValidator<Vector2>
{
    readonly ViewPoints _points = new(views);

    public bool IsValid(Vector2 position) => _points.TryGetViewIndex(position, out _, out _);
}

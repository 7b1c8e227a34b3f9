namespace Code.Input;

/// <summary>Accepts what lies on the picture and not on the interface.</summary>
public sealed class NotOverUIValidator : IInputValidator<Vector2>
{
    public bool IsValid(Vector2 position) => !App.Current.Input.IsCovered(position);
}

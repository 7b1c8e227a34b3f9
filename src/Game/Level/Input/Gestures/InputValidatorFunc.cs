namespace Code.Input;

/// <summary>A validator made of a function.</summary>
public sealed class InputValidatorFunc<T>(Func<T, bool> validationFunc) : IInputValidator<T>
{
    public bool IsValid(T value) => validationFunc(value);
}

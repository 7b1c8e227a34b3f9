namespace Code.Input;

/// <summary>Accepts what all of its validators accept; the first that doesn't is the last that is asked.</summary>
public sealed class InputCompositeValidator<T>(IReadOnlyList<IInputValidator<T>> validators) : IInputValidator<T>
{
    public bool IsValid(T value)
    {
        for (int i = 0; i < validators.Count; i++)
            if (!validators[i].IsValid(value))
                return false;
        return true;
    }
}

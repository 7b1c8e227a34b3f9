namespace Code.Input;

/// <summary>Says which values of an action may count for a gesture.</summary>
public interface IInputValidator<in T>
{
    bool IsValid(T value);
}

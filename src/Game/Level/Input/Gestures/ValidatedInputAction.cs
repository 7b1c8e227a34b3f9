namespace Code.Input;

/// <summary>
/// An action of the devices whose reports say whether their value may count. Nothing is held back: the gestures that listen
/// decide what a rejected value means to them.
/// </summary>
public sealed class ValidatedInputAction<T> : IDisposable
    where T : struct, IEquatable<T>
{
    readonly InputAction _baseAction;
    readonly IInputValidator<T> _validator;

    public ValidatedInputAction(InputAction baseAction, IInputValidator<T> validator)
    {
        _baseAction = baseAction;
        _validator = validator;
        _baseAction.Started += OnBaseActionStarted;
        _baseAction.Performed += OnBaseActionPerformed;
        _baseAction.Canceled += OnBaseActionCanceled;
    }

    public event Action<CallbackContext>? OnStarted;
    public event Action<CallbackContext>? OnPerformed;
    public event Action<CallbackContext>? OnCanceled;

    public ActionPhase Phase => _baseAction.Phase;

    public void Dispose()
    {
        _baseAction.Started -= OnBaseActionStarted;
        _baseAction.Performed -= OnBaseActionPerformed;
        _baseAction.Canceled -= OnBaseActionCanceled;
    }

    void OnBaseActionStarted(ActionReport report) => Raise(OnStarted, report);

    void OnBaseActionPerformed(ActionReport report) => Raise(OnPerformed, report);

    void OnBaseActionCanceled(ActionReport report) => Raise(OnCanceled, report);

    /// <summary>Validators cost a search through the interface, so they are asked only if somebody listens.</summary>
    void Raise(Action<CallbackContext>? handlers, ActionReport report)
    {
        if (handlers == null)
            return;
        var value = report.ReadValue<T>();
        handlers(new(this, value, report.Phase, _validator.IsValid(value), report.IsInterrupted));
    }

    /// <param name="IsInterrupted">Whether it was canceled from outside, not by the player letting go.</param>
    public readonly record struct CallbackContext(
        ValidatedInputAction<T> Action,
        T Value,
        ActionPhase Phase,
        bool IsValid,
        bool IsInterrupted
    );
}

namespace Code.Core.Input;

/// <summary>
/// Builds the gestures of a level. All of them listen to the same pointers, in the order press, click, move, zoom: a press is
/// told before anything follows from it.
/// </summary>
public sealed class CoreInputActionsInstaller(
    InputActions inputActions,
    CoreInputSettings settings,
    IInputValidator<Vector2> positionValidator
) : InstallerBase
{
    public override void InstallBindings()
    {
        var pointers = inputActions.PressPositions.Select(action => Validated(action, positionValidator)).ToArray();
        IPressInputAction[] presses = [.. pointers.Select(static pointer => new PressInputAction(pointer))];
        IClickInputAction[] clicks = [.. pointers.Select(pointer => new ClickInputAction(pointer, settings.Deadzone))];
        IMoveInputAction[] moves = [.. pointers.Select(pointer => new MoveInputAction(pointer, settings.Deadzone))];
        IZoomInputAction[] zooms = [Wheel(), .. Pinches(pointers)];
        Container.BindInterfaces<PressCompositeInputAction>().AsSingle().WithArguments([presses]);
        Container.BindInterfaces<ClickCompositeInputAction>().AsSingle().WithArguments([clicks]);
        Container.BindInterfaces<MoveCompositeInputAction>().AsSingle().WithArguments([moves]);
        Container.BindInterfaces<ZoomCompositeInputAction>().AsSingle().WithArguments([zooms]);
        Container.BindInterfaces<CoreInputSetuper>().AsSingle();
    }

    ZoomMouseInputAction Wheel() =>
        new(
            Validated(
                inputActions.PositionedScrollMouse,
                new InputValidatorFunc<PositionedDelta>(value => positionValidator.IsValid(value.Position))
            )
        );

    IEnumerable<ZoomPinchInputAction> Pinches(ValidatedInputAction<Vector2>[] pointers)
    {
        for (int i = 0; i < pointers.Length; i++)
        for (int j = i + 1; j < pointers.Length; j++)
            yield return new(pointers[i], pointers[j], settings.Deadzone);
    }

    ValidatedInputAction<T> Validated<T>(InputAction action, IInputValidator<T> validator)
        where T : struct, IEquatable<T>
    {
        var validated = new ValidatedInputAction<T>(action, validator);
        Container.Bind<IDisposable>().FromInstance(validated).AsCached();
        return validated;
    }
}

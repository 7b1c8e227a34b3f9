using Code.Input;

namespace Code.Core.Input;

/// <summary>
/// Builds the gestures of a level. All of them listen to the same pointers, in the order press, click, move, zoom: a press is told
/// before anything follows from it.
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
        Container
            .BindInterfaces<PressCompositeInputAction>()
            .AsSingle()
            .WithArguments((IReadOnlyList<IPressInputAction>)[.. pointers.Select(static pointer => new PressInputAction(pointer))]);
        Container
            .BindInterfaces<ClickCompositeInputAction>()
            .AsSingle()
            .WithArguments(
                (IReadOnlyList<IClickInputAction>)[.. pointers.Select(pointer => new ClickInputAction(pointer, settings.Deadzone))]
            );
        Container
            .BindInterfaces<MoveCompositeInputAction>()
            .AsSingle()
            .WithArguments(
                (IReadOnlyList<IMoveInputAction>)[.. pointers.Select(pointer => new MoveInputAction(pointer, settings.Deadzone))]
            );
        Container
            .BindInterfaces<ZoomCompositeInputAction>()
            .AsSingle()
            .WithArguments((IReadOnlyList<IZoomInputAction>)[Wheel(), .. Pinches(pointers)]);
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

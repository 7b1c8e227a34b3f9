namespace Code.Core.Input;

/// <summary>Takes taps on pairs.</summary>
public sealed class DoubleInputInstaller : CoreInputInstaller
{
    protected override void BindPicks() => Container.BindInterfaces<DoubleInputObserversBridge>().AsSingle();

    protected override void BindTouchPicks() =>
        Container.BindInterfaces<DoublePickObserver>().AsSingle().WithArguments(InputVersion.IsExact);
}

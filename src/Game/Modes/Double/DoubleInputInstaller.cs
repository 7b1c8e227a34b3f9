using Code.Core.Input;

namespace Code.Modes.Double;

/// <summary>Takes taps on pairs.</summary>
sealed class DoubleInputInstaller : CoreInputInstaller
{
    protected override void BindPicks() => Container.BindInterfacesAndSelf<PairTaps>().AsSingle();
}

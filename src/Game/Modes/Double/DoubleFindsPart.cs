namespace Code.UI;

/// <summary>The panels that show up beside pairs.</summary>
public sealed class DoubleFindsPart : FindsPart
{
    public override void InstallBindings() => Container.BindInterfaces<DoubleInfoPanel>().AsSingle();
}

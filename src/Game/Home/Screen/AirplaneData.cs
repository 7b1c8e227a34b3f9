namespace Code.Airplane;

/// <summary>How the layouts of the home screen move, unless the scene says otherwise.</summary>
public sealed class AirplaneData : SettingsData
{
    public CompleteAnimation.Settings CompleteAnimation { get; init; } = new();

    public override void InstallBindings() => Bind(CompleteAnimation);
}

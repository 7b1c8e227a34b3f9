namespace Code.UI.Windows;

/// <summary>Says which version of the game runs: the first thing that support asks for.</summary>
public sealed class VersionText : Component
{
    public Label Label = null!;

    void Construct(ILocalization texts) => texts.Write(Label, "ui_version", Computer.Version);
}

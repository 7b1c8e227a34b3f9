namespace Code.UI.Element;

/// <summary>Switches the panels on and off that show up beside found items.</summary>
public interface IInfoPanelController
{
    void Enable();

    void Disable();
}

namespace Code.UI.Element;

/// <summary>Asks whether the player wants to see the calendar.</summary>
public sealed class GoToDailyPopup : Component
{
    public Button CloseButton = null!,
        ConfirmButton = null!;

    /// <summary>The one that leads there.</summary>
    public Button DailyButton = null!;

    protected override void OnEnabled()
    {
        CloseButton.Clicked += Deactivate;
        ConfirmButton.Clicked += InvokeDaily;
    }

    protected override void OnDisabled()
    {
        CloseButton.Clicked -= Deactivate;
        ConfirmButton.Clicked -= InvokeDaily;
    }

    void InvokeDaily()
    {
        DailyButton.Click();
        Deactivate();
    }

    void Deactivate() => Object.IsActive = false;
}

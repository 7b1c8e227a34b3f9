namespace Code.Shop;

/// <summary>The plus beside the player's coins: it leads to where they are spent and earned.</summary>
public sealed class ToShop : Component
{
    public Button Button = null!;

    INavigator _navigator = null!;

    public void Construct(INavigator navigator) => _navigator = navigator;

    protected override void OnEnabled() => Button.Clicked += Open;

    protected override void OnDisabled() => Button.Clicked -= Open;

    void Open() => _navigator.Open(Path.UI.Tabs.Shop);
}

namespace Code.Services.Advertising;

/// <summary>Opens the window for quiet time.</summary>
public sealed class QuietButton(Button button, GameUI hud, IWindowFactory windows) : IInitializable
{
    public void Initialize() => hud.Answer(button, () => windows.CreateWindow(Window.Stamina, includeSafeArea: false));
}

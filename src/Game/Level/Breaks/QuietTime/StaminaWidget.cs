namespace Code.Services.Advertising;

/// <summary>Shows how much quiet time was left when the window opened, and opens the help.</summary>
public sealed class StaminaWidget(StaminaFacade facade, IAdsTimerView timer, IWindowFactory windows, ILocalization texts)
    : IInitializable
{
    public void Initialize()
    {
        facade.Close.Clicked += () => facade.PopUp.Close();
        facade.AboutStamina.Clicked += () => windows.CreateWindow(Window.StaminaAbout, includeSafeArea: false);
        facade.StaminaLevel.Clicked += () => windows.CreateWindow(Window.StaminaLevel, includeSafeArea: false);
        float left = MathF.Ceiling(timer.GetCurrent()),
            total = MathF.Ceiling(timer.GetTotal());
        facade.Progress.Value = total > 0 ? left / total : 0;
        texts.Write(facade.Progress.Label!, "ui_quiet_seconds", left, total);
    }
}

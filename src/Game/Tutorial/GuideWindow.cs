namespace Code.Tutorial;

/// <summary>What all windows of the guide have in common.</summary>
static class GuideWindow
{
    /// <summary>They end with a line or two, and the one button that leads on.</summary>
    public static Button Ending(this SceneObject sheet, Place window, Words words, Words button)
    {
        Place text = (window.Left + 65, window.Bottom - 372, window.Width - 130, 150);
        sheet.Label(words, text, 45, Art.Role.SemiBold, paragraph: true);
        return sheet.Button(new Art.Button(), Place.Around(window.MidX, window.Bottom - 114, 560, 140), button, 60);
    }

    /// <summary>A press beside the window does the same as this button, once the window can be seen.</summary>
    public static void PressBeside(this PopUp popUp, Button button) =>
        popUp.Dusk.Object.Add<Button>().Clicked += () =>
        {
            if (!popUp.IsWaiting)
                button.Click();
        };

    /// <summary>Where this button is the only way, every press and every key of a window takes it.</summary>
    public static void LeadsOn(this PopUp popUp, Button button)
    {
        popUp.PressBeside(button);
        button.Object.Add<ButtonKey>(static press => press.Keys = [Key.Escape]);
    }
}

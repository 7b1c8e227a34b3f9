namespace Code.UI;

/// <summary>Says what is lost by leaving a level in which nothing is kept. Escape plays on.</summary>
static class LeaveDialog
{
    public static readonly Template Template = new("windows/leave_level", Build);

    public static void AskToLeave(this IWindowFactory windows, Action leave) =>
        windows.CreateWindow<IDialog>(Window.LeaveLevel, includeSafeArea: false).SetDenyCallback(leave);

    /// <summary>A button that leaves without being asked: it says the same in small letters.</summary>
    public static void Label(Button button, float y)
    {
        var leave = button.Object;
        leave.Label("ui_leave_level", 540, y, 42, Art.Role.Bold, Art.Palette.InkSoft, room: 700);
        leave.Image(new Art.Seam(), (392, y + 28, 296, 5)).TakesHits = false;
        leave.Label("ui_begin_anew", 540, y + 70, 34, Art.Role.Regular, Art.Palette.InkSoft, room: 800);
    }

    static void Build(SceneObject root) =>
        TroubleDialogs.Question(root, Art.Icons.Magnifier, "ui_leave_match", "ui_leave_level_why", "ui_leave", "ui_play_on");
}

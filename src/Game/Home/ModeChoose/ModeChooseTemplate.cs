namespace Code.UI.ModeChoose;

/// <summary>How far the player is with a way to play.</summary>
public enum Mode
{
    Complete,
    InProgress,
    Lock,
}

/// <summary>The window that asks how to play a finished place again.</summary>
static class ModeChooseTemplate
{
    /// <summary>From one row to the next.</summary>
    public const float Pitch = 272;

    /// <summary>Rows for which the window has room by itself.</summary>
    public const int Room = 3;

    static readonly Place Rows = (116, 668, 848, 790);

    public static readonly Template Template = new("windows/mode_choice", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((70, 470, 940, 1060), Words.Plain("1"), Art.Palette.Coral, Art.Palette.Sea);
        popUp.IsWaiting = true;
        var sheet = popUp.Window.Object;
        sheet.Label("ui_choose_mode", 540, 618, 42, Art.Role.SemiBold, Art.Palette.InkSoft, room: 800);
        var modes = sheet.Group("Modes", Rows);
        Sheet.AsPart(modes, Rows.Width, Rows.Height);
        var view = root.Add<ModeChooseFacade>(view => (view.PopUp, view.Root) = (popUp, modes));
        popUp.Window.Close!.Clicked += () => popUp.Close();
        root.Add<TemplateContext>(context => context.Installers = [new ModeChooseInstaller(view)]);
    }

    /// <summary>One way to play, in its row.</summary>
    /// <param name="condition">What a locked one says.</param>
    public static ModeChoseElementFacade Row(
        SceneObject on,
        int row,
        Art.Mode look,
        Mode state,
        string name,
        string condition,
        (int Found, int All) count
    )
    {
        Place box = (0, row * Pitch, Rows.Width, 246);
        bool isLocked = state == Mode.Lock;
        var sheet = on.Image(Art.Panel.Row with { Cut = row }, box);
        sheet.State = isLocked ? ArtState.Disabled : ArtState.Normal;
        Place photo = (box.Left + 22, box.Top + 22, 250, 202);
        float left = box.Left + 316;
        return sheet.Object.Add<ModeChoseElementFacade>(view =>
        {
            var mat = new Art.PhotoFrame { Mat = Art.Medal.ColourOf(look), Width = 11 };
            view.Photo = sheet.Object.Photo(mat, photo, isLocked: isLocked);
            if (state == Mode.Complete)
                sheet.Object.Image(new Art.Medal(look), photo.Right - 18, photo.Bottom - 44, 104);
            else
                sheet.Object.Image(Art.Medal.IconOf(look), photo.Right - 14, photo.Bottom - 18, 88);
            var colour = isLocked ? Art.Palette.InkSoft : Art.Palette.Ink;
            sheet.Object.Label(Words.Plain(name), left, box.Top + 72, 52, colour: colour, align: TextAlign.Left, room: 360);
            if (isLocked)
            {
                sheet.Object.Label(
                    Words.Plain(condition),
                    (left, box.Top + 112, 350, 96),
                    36,
                    Art.Role.SemiBold,
                    colour,
                    TextAlign.Left,
                    paragraph: true
                );
                sheet.Object.Image(Art.Icons.Lock, box.Right - 88, box.MidY - 4, 96);
                return;
            }
            var (found, all) = count;
            bool isDone = state == Mode.Complete && found == all;
            var full = isDone ? Art.Palette.Leaf : Art.Palette.Sky;
            sheet.Object.Bar((left, box.Top + 138, 330, 52), found / (float)all, Words.Plain($"{found}/{all}"), 36, full);
            var play = isDone
                ? new Art.RoundButton { Sign = Art.Signs.Again with { Bare = true, Colour = Art.Palette.InkSoft }, Share = .56f }
                : new Art.RoundButton
                {
                    Icon = Art.Icons.Play,
                    Colour = Art.Palette.Leaf,
                    Share = .5f,
                };
            view.Play = sheet.Object.Button(play, box.Right - 88, box.MidY - 4, isDone ? 112 : 128);
        });
    }
}

/// <summary>A row of the window.</summary>
public sealed class ModeChoseElementFacade : Component
{
    public PhotoLook Photo = null!;

    /// <summary>None on a locked one.</summary>
    public Button? Play;
}

public sealed class ModeChooseFacade : Component
{
    public PopUp PopUp = null!;

    /// <summary>The rows hang here.</summary>
    public SceneObject Root = null!;

    /// <summary>Calls in the window when all rows are there. It grows with them, up and down alike, and five still fit.</summary>
    public void Enter(int rows)
    {
        PopUp.Window.Rect.Height += Math.Max(0, rows - ModeChooseTemplate.Room) * ModeChooseTemplate.Pitch;
        PopUp.Enter();
    }
}

namespace Code.Daily.Facades;

/// <summary>A place in the month with the day that falls on it, if one does.</summary>
public sealed class CellFacade : Component
{
    public const int DaysInWeek = 7;

    const float Size = 112,
        Pitch = 130,
        Left = 85;

    static readonly Colour Green = Roamly.Illustration.Tint.Mix(Art.Palette.Leaf, Art.Palette.Ink, .45f),
        Pale = Roamly.Illustration.Tint.Mix(Art.Palette.InkSoft, Art.Palette.PaperLight, .38f);

    public Button Button = null!;
    public Image Tile = null!;
    public Label Day = null!;

    public static CellFacade Build(SceneObject sheet)
    {
        Place place = (0, 0, Size, Size);
        var button = sheet.Button(new Art.DayTile(Art.DayKind.Plain), place);
        var tile = button.Object.Get<ButtonLook>()!.Face;
        return button.Object.Add<CellFacade>(cell =>
        {
            (cell.Button, cell.Tile) = (button, tile);
            cell.Day = tile.Object.Label(Words.Plain(""), place, 44);
        });
    }

    /// <summary>Shows a day and what it is to the player. Only open ones can be chosen.</summary>
    public void Show(int day, Art.DayKind kind)
    {
        Object.IsActive = true;
        Button.IsInteractable = kind == Art.DayKind.Open;
        Tile.Art = new Drawn(new Art.DayTile(kind));
        Day.Text = $"{day}";
        var (role, letters, colour) = kind switch
        {
            Art.DayKind.Chosen => (Art.Role.OutlineMedium, 56, (Colour)Art.Palette.Cream),
            Art.DayKind.Done => (Art.Role.Bold, 30, Green),
            Art.DayKind.Open => (Art.Role.ExtraBold, 46, Art.Palette.Ink),
            _ => (Art.Role.Bold, 44, Pale),
        };
        (Day.Font, Day.Letters, Day.Colour) = (new RoleFont(role), letters, colour);
        // A finished day has its number in a corner.
        Place place = new Art.DayTile(kind).Inside(SkiaSharp.SKRect.Create(Size, Size));
        Day.Rect.AnchorMin = Day.Rect.AnchorMax = new(0, 1);
        Day.Rect.SizeDelta = new(place.Width, place.Height);
        Day.Rect.AnchoredPosition = new(place.MidX, -place.MidY);
    }

    public void Hide() => Object.IsActive = false;

    /// <summary>Finds its place in a month of so many weeks.</summary>
    internal void Lay(int number, int weeks)
    {
        bool isLong = weeks > 5;
        float x = Left + Pitch * (number % DaysInWeek + .5f),
            y = (isLong ? 652 : 676) + number / DaysInWeek * (isLong ? 120 : 134);
        Sheet.Lay(Rect, Place.Around(x, y, Size, Size));
        Transform.LocalScale = new(isLong ? 104 / Size : 1);
    }
}

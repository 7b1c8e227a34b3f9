using Code.Utility;

namespace Code.Airplane;

/// <summary>What shows of a place on its photo.</summary>
public sealed class LevelHomePhotoFacade : Component
{
    /// <summary>The place of the journey that it shows.</summary>
    public int Iter { get; set; }

    public HangingPhoto Hanger { get; set; } = null!;

    public ImageClickObserver ClickObserver { get; set; } = null!;

    public Label LevelLabel { get; set; } = null!;

    public Label CountryLabel { get; set; } = null!;

    public Image Flag { get; set; } = null!;

    public PhotoLook Photo { get; set; } = null!;

    /// <summary>On places that are finished, with the number of things in it.</summary>
    public Image Stamp { get; set; } = null!;

    public Label StampLabel { get; set; } = null!;

    public PhotoAnimation Animation { get; set; } = null!;

    public Image Padlock { get; set; } = null!;

    /// <summary>What must be done to open it.</summary>
    public Label Condition { get; set; } = null!;

    /// <summary>How much has been found, on places that the player has come to.</summary>
    public BarLook Progress { get; set; } = null!;

    public void SetReached(bool isReached)
    {
        Photo.IsLocked = !isReached;
        Padlock.Object.IsActive = Condition.Object.IsActive = !isReached;
        Progress.Object.IsActive = isReached;
    }

    /// <summary>The mat around the picture tells in which mode the place is played, and that it is finished.</summary>
    public void SetMode(Mode mode, bool isComplete)
    {
        Stamp.Object.IsActive = isComplete;
        Photo.Frame.Art = new Drawn(
            new Art.PhotoFrame
            {
                Mat = mode switch
                {
                    Mode.Double => Art.Palette.Sky,
                    Mode.BW => Art.Palette.InkSoft,
                    _ => isComplete ? Art.Palette.Sea : Art.Palette.Coral,
                },
            }
        );
    }

    public void SetCountry(string code, string? name)
    {
        const float size = .72f;
        var flag = new Art.Flag(code);
        Flag.Art = new Drawn(flag);
        Flag.Rect.Size = new Vector2(flag.Size.Width, flag.Size.Height) * size;
        CountryLabel.Text = name ?? "";
    }
}

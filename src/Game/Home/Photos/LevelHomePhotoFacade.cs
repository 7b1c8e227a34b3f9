using Code.Utility;

namespace Code.Airplane;

/// <summary>What shows of a place on its photo.</summary>
public sealed class LevelHomePhotoFacade : Component
{
    /// <summary>The place of the journey that it shows.</summary>
    public int Iter;

    public HangingPhoto Hanger = null!;

    public ImageClickObserver ClickObserver = null!;

    public Label LevelLabel = null!;

    public Label CountryLabel = null!;

    public Image Flag = null!;

    public PhotoLook Photo = null!;

    /// <summary>On places that are finished, with the number of things in it.</summary>
    public Image Stamp = null!;

    public Label StampLabel = null!;

    public MedalTabController Medals = null!;

    public PhotoAnimation Animation = null!;

    public Image Padlock = null!;

    /// <summary>What must be done to open it.</summary>
    public Label Condition = null!;

    /// <summary>How much has been found, on places that the player has come to.</summary>
    public BarLook Progress = null!;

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

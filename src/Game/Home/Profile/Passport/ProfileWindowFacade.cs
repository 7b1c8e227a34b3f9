namespace Code.UI.Passport;

/// <summary>The player's passport.</summary>
public sealed class ProfileWindowFacade : Component
{
    public PopUp PopUp = null!;

    public Label Since = null!,
        LevelCount = null!;

    public TextInput ChangeName = null!;
    public Button Claim = null!;

    public ProfileGroupFacade PictureGroup = null!,
        FrameGroup = null!;
}

/// <summary>One tab of the passport.</summary>
public sealed class ProfileGroupFacade : Component
{
    /// <summary>The coloured tile behind the name of the open tab.</summary>
    public SceneObject Tile = null!;

    public Label Name = null!;
    public Button Button = null!;

    /// <summary>What there is to choose hangs here.</summary>
    public SceneObject Root = null!;

    public void Show(bool isOpen)
    {
        Tile.IsActive = Root.IsActive = isOpen;
        Name.Colour = isOpen ? Art.Palette.Cream : Art.Palette.InkSoft;
    }
}

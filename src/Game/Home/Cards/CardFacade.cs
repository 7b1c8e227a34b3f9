namespace Code.Airplane;

/// <summary>What shows of a place on a card that is its own button.</summary>
public sealed class CardFacade : StampedFacade
{
    /// <summary>On the place to which the player has come: the sign to play it, and how much has been found.</summary>
    public SceneObject Play = null!;

    public Label Counter = null!;

    public override void SetReached(bool isReached)
    {
        base.SetReached(isReached);
        Photo.Frame.Art = new Drawn(isReached ? Frame : Frame with { Mat = Art.Palette.InkSoft });
        LevelLabel.Colour = isReached ? Art.Palette.Ink : Art.Palette.InkSoft;
        Play.IsActive = Counter.Object.IsActive = isReached && !Stamp.Object.IsActive;
    }
}

namespace Code.Airplane;

/// <summary>What shows of a place on its photo.</summary>
public sealed class LevelHomePhotoFacade : StampedFacade
{
    public HangingPhoto Hanger = null!;

    /// <summary>How much has been found, on places that the player has come to.</summary>
    public BarLook Progress = null!;

    public override void SetReached(bool isReached)
    {
        base.SetReached(isReached);
        Progress.Object.IsActive = isReached;
    }
}

namespace Code.Airplane;

/// <summary>Shows a place on a photo: also what was found there, and whether it is locked.</summary>
public sealed class PreviewHomePhotoPooledView : PreviewPooledView
{
    ICompleteReader _reader = null!;
    FoundReader _found = null!;

    public void Construct(ICompleteReader reader, FoundReader found) => (_reader, _found) = (reader, found);

    public LevelHomePhotoFacade Photo => (LevelHomePhotoFacade)Facade;

    public override void SetData(PooledData data)
    {
        base.SetData(data);
        int iter = Photo.Iter;
        Photo.SetReached(_reader.IsUnlocked(iter));
        Photo.SetComplete(_reader.IsCompleted(iter));
        // The words count what this player has to find; the bar is full when the place is finished.
        var (found, all) = _found.At(iter);
        Photo.Progress.Value = found / (float)all;
        Photo.Progress.Label!.Text = Photo.StampLabel.Text = $"{found}/{all}";
    }
}

namespace Code.UI.Windows;

/// <summary>The place to which the player has come, and the advice to find everything there.</summary>
public sealed class NextPlace : Component
{
    public PlacePhoto Photo = null!;
    public Label Advice = null!;

    void Construct(CoreConfig journey, IProgress progress, ILocalization texts, IAssetsProvider assets)
    {
        var place = journey.GetLevel(progress.GetIter());
        texts.Write(Advice, () => texts.Get("ui_finish_first", texts.Get(place.DisplayedName)));
        Photo.Show(journey.At(progress.GetIter()), assets);
    }
}

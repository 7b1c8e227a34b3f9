using Code.Airplane;

namespace Code.Tutorial;

/// <summary>
/// Introduces a way to play a place again, on a photo of the one that was won last. It is a window, or without a pop-up of its
/// own a page of a <see cref="ModeIntroView"/>, which then listens to its buttons.
/// </summary>
public sealed class ModeIntroWindow : Component
{
    public PopUp? PopUp;

    /// <summary>The medal that can be won lands on the photo.</summary>
    public ClipPlayer StartAnimation = null!;

    public Button Continue = null!,
        Close = null!;

    public PlacePhoto Photo = null!;

    /// <summary>Whether the photo has lost its colours.</summary>
    public bool IsGrey;

    void Construct(IAdditionalModeTutorial tutorial, CoreConfig order, IProgress progress, IAssetsProvider assets)
    {
        var place = order.GetLevel(Math.Max(0, progress.GetIter() - 1));
        Photo.Look.Print = IsGrey ? GreyPrint.Of(place) : null;
        Photo.Show(place.Preview, assets);
        if (PopUp == null)
            return;
        StartAnimation.Play();
        Close.Clicked += () => PopUp.Close();
        // What comes next opens before this one is closed: so nothing else comes between them.
        Continue.Clicked += () => PopUp.Answer(tutorial.Trigger);
    }
}

namespace Code.Data;

/// <summary>
/// What is found in the first picture. In the journey's list it would count as a place, and open all tabs one place too early.
/// </summary>
public sealed class TutorialProgress(Prefs prefs, CoreConfig order)
    : SideProgress("tutorial_progress", prefs.GetTutorialProgress(), prefs.SetTutorialProgress, order)
{
    /// <summary>It has no order.</summary>
    public override ProgressData? GetData(int iter) => null;
}

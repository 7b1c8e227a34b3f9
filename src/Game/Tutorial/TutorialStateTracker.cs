namespace Code.Tutorial;

/// <inheritdoc cref="ITutorialStateTracker"/>
public sealed class TutorialStateTracker(Prefs prefs) : ITutorialStateEditor
{
    public event Action? CompleteTutorial;

    public bool IsCompleted() => prefs.IsCompletedAllTutorial();

    public void MarkAsComplete()
    {
        // Tabs wait for the first find, which the guide may have failed to show.
        prefs.CompleteCollectTutor();
        prefs.CompleteHintTutor();
        prefs.MarkAsCompleteAllTutor();
        CompleteTutorial?.Invoke();
    }
}

using Code.Logic;

namespace Code.Tutorial;

/// <inheritdoc cref="ITutorialStateTracker"/>
public sealed class TutorialStateTracker(Prefs prefs) : ITutorialStateEditor
{
    public event Action? CompleteTutorial;

    public bool IsCompleted() => prefs.IsCompletedAllTutorial();

    public void MarkAsComplete()
    {
        prefs.CompleteHintTutor();
        prefs.MarkAsCompleteAllTutor();
        CompleteTutorial?.Invoke();
    }
}

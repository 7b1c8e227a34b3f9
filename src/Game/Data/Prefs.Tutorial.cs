namespace Code.Logic;

/// <summary>Steps of the tutorial. The questions answer whether a step is still to do.</summary>
partial class Prefs
{
    bool _isTutorialPutOff;

    public bool GetTriggerTutor() => !_store.Has("trigger_tutor");

    public void CompleteTriggerTutor() => Complete("trigger_tutor");

    public bool GetCompleteZoom() => !_store.Has("zoom_tutor");

    public void CompleteZoom() => Complete("zoom_tutor");

    public bool GetCompleteLife() => !_store.Has("life_tutor");

    public void CompleteLife() => Complete("life_tutor");

    public bool GetBottomBarTutor() => !_store.Has("bottom_bar_tutor");

    public void CompleteBottomBarTutor() => Complete("bottom_bar_tutor");

    public bool IsCompletePickItemStateTutor() => !_isTutorialPutOff && !_store.Has("collect_tutor");

    public void CompleteCollectTutor() => Complete("collect_tutor");

    public bool GetDailyCollectTutor() => !_store.Has("daily_collect_tutor");

    public void CompleteDailyCollectTutor() => Complete("daily_collect_tutor");

    public bool GetHintTutor() => !_store.Has("hint_tutor");

    public void CompleteHintTutor() => Complete("hint_tutor");

    public bool GetPlayTutor() => !_store.Has("play_tutor");

    public void CompletePlayTutor() => Complete("play_tutor");

    public bool GetDailyTutor() => !_store.Has("daily_tutor");

    public void SetDailyTutor() => Complete("daily_tutor");

    /// <summary>Unlike the steps, true when it is done. Old releases ended the tutorial with its hint.</summary>
    public bool IsCompletedAllTutorial() => _isTutorialPutOff || _store.Has("complete_tutor") || _store.Has("hint_tutor");

    /// <summary>
    /// The level that teaches the game is not shown: for this run it counts as done, and nothing waits for it.
    /// </summary>
    public void PutOffTutorial() => _isTutorialPutOff = true;

    public void MarkAsCompleteAllTutor() => Complete("complete_tutor");

    /// <summary>How far the tutorial of the Double mode has come.</summary>
    public int GetDoubleTutor() => _store.GetInt("double_tutor");

    public void SetDoubleTutor(int value) => _store.Set("double_tutor", value);

    /// <summary>How far the tutorial of the levels without colours has come.</summary>
    public int GetBWTutorial() => _store.GetInt("bw_tutor");

    public void SetBWTutorial(int value) => _store.Set("bw_tutor", value);

    public string GetTutorialProgress() => _store.GetText("tutorial_progress");

    public void SetTutorialProgress(string text) => _store.Set("tutorial_progress", text);

    void Complete(string step) => _store.Set(step, CompleteKey);
}

namespace Code.Core.BWMode;

/// <inheritdoc cref="IBWProgress"/>
public sealed class BWProgress(Prefs prefs, CoreConfig order)
    : SideProgress("black_and_white_progress", prefs.GetBWProgress(), prefs.SetBWProgress, order),
        IBWProgress;

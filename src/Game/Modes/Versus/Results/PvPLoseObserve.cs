namespace Code.Core.PvP;

/// <summary>Turns the merry music down for a lost match, and leaves it at the first press.</summary>
sealed class PvPLoseObserve(Button leave, ISceneLoader scenes, ISound sound, MusicBreak music, Win.Settings settings)
    : IInitializable,
        IDisposable
{
    static readonly ContentReference Clip = new("sounds/level_lost");

    public void Initialize()
    {
        sound.Play(Clip);
        music.Begin(settings.VolumeScale);
        leave.Clicked += Leave;
    }

    public void Dispose()
    {
        leave.Clicked -= Leave;
        music.EndAsync(settings.BackgroundMusicReturnTime).Forget();
    }

    void Leave()
    {
        leave.Clicked -= Leave;
        scenes.LoadMenu().Forget();
    }
}

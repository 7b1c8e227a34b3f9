namespace Code.Core.PvP;

/// <summary>Leaves a lost match at the first press.</summary>
sealed class PvPLoseObserve(Button leave, ISceneLoader scenes, ISound sound) : IInitializable, IDisposable
{
    static readonly ContentReference Clip = new("sounds/level_lost");

    public void Initialize()
    {
        sound.Play(Clip);
        leave.Clicked += Leave;
    }

    public void Dispose() => leave.Clicked -= Leave;

    void Leave()
    {
        Dispose();
        scenes.LoadMenu().Forget();
    }
}

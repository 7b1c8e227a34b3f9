using Code.Airplane;

namespace Code.UI.Windows;

/// <summary>The show of a won level: its opening clip says when what happens, and the music makes room for it.</summary>
public sealed class Win(
    ISceneLoader sceneLoader,
    ISound sound,
    MusicBreak music,
    ICoreAds? coreAds,
    IAddressablesService addressables,
    WinUIFacade facade,
    Win.Settings settings,
    Haste? haste
) : IWin, IInitializable, IDisposable
{
    readonly CancellationTokenSource _life = new();
    readonly List<IInstantiationOperation> _effects = [];

    public void Initialize()
    {
        facade.PostFirework += StartPostFirework;
        facade.PlaySound += PlaySound;
        facade.StartFirework += StartFirework;
        sound.Play(settings.FireworkClip);
        music.Begin(settings.VolumeScale);
    }

    public void CompleteAnimation()
    {
        haste?.Begin();
        coreAds?.WinScreenCloseAds();
        sceneLoader.LoadMenu().Forget();
    }

    /// <summary>However the window goes, by its button or by a link to another place, the music comes back.</summary>
    public void Dispose()
    {
        music.EndAsync(settings.BackgroundMusicReturnTime).Forget();
        facade.PostFirework -= StartPostFirework;
        facade.PlaySound -= PlaySound;
        facade.StartFirework -= StartFirework;
        _life.CancelAndDispose();
        foreach (var effect in _effects)
            effect.Dispose();
    }

    void StartFirework()
    {
        facade.StartFirework -= StartFirework;
        Show(settings.FireworkFx);
    }

    void StartPostFirework()
    {
        facade.PostFirework -= StartPostFirework;
        Show(settings.PostFireworkFx);
    }

    void PlaySound()
    {
        facade.PlaySound -= PlaySound;
        sound.Play(settings.Clip);
    }

    void Show(ContentReference effect) => _effects.Add(addressables.InstantiateAsync(effect, facade.FireworksRoot, _life.Token));

    public sealed class Settings
    {
        /// <summary>What is left of the music's volume meanwhile.</summary>
        public float VolumeScale = .35f;

        /// <summary>Seconds in which it comes back.</summary>
        public float BackgroundMusicReturnTime = 3;

        public ContentReference Clip = new("sounds/level_win"),
            FireworkClip = new("sounds/firework"),
            FireworkFx = new(Fireworks.First.Key),
            PostFireworkFx = new(Fireworks.Later.Key);
    }
}

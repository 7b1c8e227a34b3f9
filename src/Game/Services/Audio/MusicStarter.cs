namespace Code.Services.Audio;

/// <summary>Starts the music as soon as there can be any, and has the other sounds ready for when they are needed.</summary>
public sealed class MusicStarter(IMusic music, MusicStarter.Settings settings) : ILateInitializable
{
    public void LateInitialize()
    {
        music.Play(settings.BackgroundSound);
        Effects.Prepare().Forget();
    }

    public sealed class Settings
    {
        public ContentReference BackgroundSound = new("music/home");
    }
}

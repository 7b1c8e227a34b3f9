namespace Code.Core.PvP;

/// <summary>Brings the music of the home screen back after a match. That of the match comes with the end of the search.</summary>
public sealed class PvPSound(IMusic music, MusicStarter.Settings home, SearchWindow.Settings match, VersusRequest request)
    : IInitializable,
        IDisposable
{
    public void Initialize()
    {
        if (request.Search == null)
            music.SoftPlay(match.PvPGameLoop);
    }

    public void Dispose() => music.SoftPlay(home.BackgroundSound);
}

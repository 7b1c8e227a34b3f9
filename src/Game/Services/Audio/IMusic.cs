namespace Code.Services.Audio;

/// <summary>Plays one piece of music at a time, round and round.</summary>
public interface IMusic
{
    void Play(ContentReference clip);

    /// <summary>Fades the old piece out and the new one in.</summary>
    void SoftPlay(ContentReference clip);
}

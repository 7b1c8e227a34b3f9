namespace Code.Services.Audio;

/// <summary>Plays one effect at a time: a new one cuts the old one off.</summary>
public interface ISound
{
    void Play(AudioClip clip);
}

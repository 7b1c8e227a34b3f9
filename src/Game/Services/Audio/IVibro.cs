namespace Code.Services.Audio;

/// <summary>Answers a touch, if the player wants that.</summary>
public interface IVibro
{
    void Play(HapticType type);
}

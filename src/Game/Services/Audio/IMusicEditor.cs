namespace Code.Services.Audio;

/// <summary>The switch and the volume of the music.</summary>
public interface IMusicEditor : IToggleEditor
{
    float GetVolume();
    void SetVolume(float volume);
}

namespace Code.Services.Audio;

/// <summary>The switch and the volume of the effects.</summary>
public interface ISoundEditor : IToggleEditor
{
    float GetVolume();
    void SetVolume(float volume);
}

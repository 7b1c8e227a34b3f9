namespace Code.Services.Audio;

/// <summary>A switch of the settings.</summary>
public interface IToggleEditor
{
    bool GetState();
    void SetState(bool state);
}

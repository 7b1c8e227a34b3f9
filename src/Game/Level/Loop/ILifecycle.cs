namespace Code.Logic;

/// <summary>A part of a level that works from the moment the curtain opens until the scene is left.</summary>
public interface ILifecycle
{
    void Play();

    /// <summary>Is called even if it never played.</summary>
    void Stop();
}

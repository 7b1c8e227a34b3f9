namespace Code.Core;

/// <summary>Switches the judging of taps on and off.</summary>
public interface ICoreObserverEditor
{
    void Play();

    void Stop();
}

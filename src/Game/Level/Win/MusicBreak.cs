namespace Code.UI.Windows;

/// <summary>Turns the music down while something is celebrated, and slowly up again, whatever scene is there by then.</summary>
public sealed class MusicBreak(IMusicEditor music)
{
    /// <summary>Milliseconds before the music begins to come back.</summary>
    const int Pause = 2000;

    CancellationTokenSource? _end;
    float _volume,
        _lowered;
    bool _isLow;

    public void Begin(float scale)
    {
        _end?.CancelAndDispose();
        _end = null;
        // While it is still coming back, the present volume is not the one that the player knows.
        if (!_isLow)
            _volume = music.GetVolume();
        _isLow = true;
        _lowered = _volume * scale;
        music.SetVolume(_lowered);
    }

    public async Task EndAsync(float seconds)
    {
        _end?.CancelAndDispose();
        _end = new();
        var ct = _end.Token;
        await Step.Delay(Pause, ct);
        for (float time = 0; time < seconds; time += Time.Delta)
        {
            music.SetVolume(float.Lerp(_lowered, _volume, time / seconds));
            await Step.NextFrame(ct);
        }
        music.SetVolume(_volume);
        _isLow = false;
    }
}

using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>
/// Keeps the steps of the game even: as many a second as the display shows, each with nearly the same time to fill.
/// </summary>
sealed class Pace(Clock clock)
{
    /// <summary>How much of a step the display's beat may be off ours.</summary>
    const double Tolerance = .18;

    ulong _next,
        _last = SDL_GetTicksNS();
    double _owed;

    double Step => 1.0 / clock.Rate;

    /// <summary>Waits for the time of the next step. One that comes late doesn't hurry the ones after it.</summary>
    /// <param name="display">Whether the display has made us wait already; then its beat counts, if it is close to ours.</param>
    public void Wait(bool display)
    {
        ulong now = SDL_GetTicksNS(),
            period = (ulong)(1e9 * Step);
        _next += period;
        ulong least = display ? (ulong)(1e9 * Step * Tolerance) : 0;
        if (_next <= now + least || _next > now + 2 * period)
            _next = now;
        else
            SDL_DelayNS(_next - now);
    }

    /// <summary>
    /// The time for the step that begins. Clocks and displays tremble; movement looks smooth if it doesn't, so that small
    /// differences are paid back little by little.
    /// </summary>
    public double Next()
    {
        ulong now = SDL_GetTicksNS();
        _owed += (now - _last) / 1e9;
        _last = now;
        double difference = _owed - Step,
            step = Math.Abs(difference) < Step / 2 ? Step + difference / 10 : _owed;
        _owed -= step;
        return step;
    }
}

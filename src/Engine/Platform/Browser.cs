using System.ComponentModel;
using System.Diagnostics;
using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>Shows pages to the player.</summary>
static class Browser
{
    /// <summary>A browser that the system had to start itself may run on for hours.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(3);

    /// <summary>False if there is none.</summary>
    public static async Task<bool> Open(string address)
    {
        if (!OperatingSystem.IsLinux())
            return SDL_OpenURL(address);
        // SDL asks the same program, but does not wait to hear that it has found no browser.
        try
        {
            using var way = Process.Start(new ProcessStartInfo("xdg-open", [address]) { RedirectStandardError = true })!;
            await way.WaitForExitAsync().WaitAsync(Patience);
            return way.ExitCode == 0;
        }
        catch (TimeoutException)
        {
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}

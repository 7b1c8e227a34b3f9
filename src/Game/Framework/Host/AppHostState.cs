namespace Mirvane.Foundation;

/// <summary>How far the host has come; it only moves forward.</summary>
public enum AppHostState
{
    NotConfigured,
    Configured,
    Initialized,
}

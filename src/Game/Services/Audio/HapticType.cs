namespace Code.Services.Audio;

/// <summary>What a touch feels like.</summary>
public enum HapticType
{
    Light,
    Medium,
    Heavy,
    Rigid,
    Soft,
    Error,
    Success,
    Warning,
    Changed,
}

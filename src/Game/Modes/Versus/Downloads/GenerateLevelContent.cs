namespace Code.Core.Generation.RemoteContent;

/// <summary>The parts of a match's level.</summary>
[Flags]
public enum GenerateLevelContent
{
    None = 0,
    Level = 1,
    All = 65535,
}

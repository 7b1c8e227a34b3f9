namespace Code.Difference.RemoteContent;

/// <summary>The parts of a level with differences.</summary>
[Flags]
public enum DifferenceLevelContent
{
    /// <summary>Its photo.</summary>
    Preview = 1,

    /// <summary>What it takes to play it.</summary>
    Level = 2,
    All = 65535,
}

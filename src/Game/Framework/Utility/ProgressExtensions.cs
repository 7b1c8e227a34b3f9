namespace Code.Utility;

/// <summary>Shortcuts for reporting progress as a share from 0 to 1.</summary>
public static class ProgressExtensions
{
    public static void ReportClamped(this IProgress<float> progress, float value) => progress.Report(Math.Clamp(value, 0, 1));

    /// <summary>Reports a part's progress as its slice of the whole.</summary>
    public static void ReportLerped(this IProgress<float> progress, float from, float to, float value) =>
        progress.Report(float.Lerp(from, to, Math.Clamp(value, 0, 1)));
}

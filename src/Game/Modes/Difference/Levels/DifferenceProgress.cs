namespace Code.Difference;

/// <inheritdoc cref="IDifferenceProgress"/>
public sealed class DifferenceProgress : IDifferenceProgress
{
    /// <summary>Nobody wins so often; a damaged number must leave room to count on.</summary>
    const int Most = 1_000_000_000;

    readonly Prefs _prefs;
    readonly DifferenceProgressData _data;

    public DifferenceProgress(Prefs prefs)
    {
        _prefs = prefs;
        _data = SavedRecord.Read<DifferenceProgressData>("difference_progress", prefs.GetDifferenceProgress()) ?? new();
        _data.Iter = Math.Clamp(_data.Iter, 0, Most);
    }

    public void SaveProgress() => _prefs.SetDifferenceProgress(Json.Write(_data));

    public int GetIter() => _data.Iter;

    public int IncreaseIter() => _data.Iter++;
}

/// <summary>As it is saved.</summary>
public sealed class DifferenceProgressData
{
    public int Iter;
}

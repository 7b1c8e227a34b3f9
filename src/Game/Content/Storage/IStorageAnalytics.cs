namespace Code.Services.Addressables;

/// <summary>Reports how much room there is and what is taken.</summary>
public interface IStorageAnalytics
{
    /// <param name="placement">At which moment.</param>
    void LogStorageInfo(string placement);
}

namespace Code.Legacy.Data;

/// <summary>The progress as old releases have saved it, with numbers for levels.</summary>
static class OldProgress
{
    sealed class FindItemData
    {
        public List<OldLevel> Data { get; set; } = [];
    }

    sealed class OldLevel
    {
        public LevelName Id { get; set; }
        public bool Complete { get; set; }
        public bool Unlock { get; set; }
        public List<string> FindItem { get; set; } = [];
        public int ErrorCount { get; set; }
    }

    public static List<ProgressData> Read(string text) =>
        SavedRecord
            .Read<FindItemData>("progress", text)
            ?.Data.ConvertAll(old => new ProgressData
            {
                ID = old.Id.ToString(),
                FindItem = old.FindItem,
                Complete = old.Complete,
                ErrorCount = old.ErrorCount,
                Unlock = old.Unlock,
            })
        ?? [];
}

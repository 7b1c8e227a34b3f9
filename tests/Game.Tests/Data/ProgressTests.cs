using Roamly.Engine;

namespace Code.Data.Tests;

public sealed class ProgressTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly Prefs _prefs = null!;

    public ProgressTests() => _prefs = new(new());

    public void Dispose() => _host.Dispose();

    sealed class Order(params string[] ids) : ICoreProgressionInfo
    {
        public IReadOnlyList<LevelDescriptor> Progression { get; } =
        [.. ids.Select(id => new LevelDescriptor { ID = id, UID = id })];

        public LevelDescriptor GetLevel(int iter) => Progression[iter % Progression.Count];

        public LevelDescriptor? GetLevel(string id) => Progression.FirstOrDefault(level => level.ID == id);

        public LevelDescriptor? GetLevelByUid(string uid) => GetLevel(uid);

        public void SetProgression(IReadOnlyList<string> uids) => throw new NotSupportedException();
    }

    Progress Progress() => new(_prefs, new Order("harbour", "market"));

    [Fact]
    public void Progress_is_there_at_the_next_start_with_what_was_copied_in_at_the_last_moment()
    {
        var progress = Progress();
        Assert.Equal((0, 0), (progress.GetIter(), progress.GetCompleteCount()));
        Assert.False(progress.TryGetData("market", out _));
        progress.GetData(1)!.FindItem.Add("bell_1");
        progress.GetData("left the order").Complete = true;
        progress.BeforeSave += () => progress.GetData("market").Time = 12.5;
        progress.SetIter(3);
        progress.SaveProgress();

        var next = Progress();
        Assert.Equal((3, 1), (next.GetIter(), next.GetCompleteCount()));
        Assert.Equal(("bell_1", 12.5), (next.GetData("market").FindItem[0], next.GetData("market").Time));
        Assert.Null(next.GetData(-1));
        Assert.Null(next.GetData(2));
    }

    [Fact]
    public void Progress_of_old_releases_is_taken_over_once()
    {
        _prefs.SetProgress(
            """
            {"Data":[{"Id":14,"Complete":true,"Unlock":true,"FindItem":["x"],"HintCount":2,"ErrorCount":1},{"Id":42}]}
            """
        );

        var nevada = Progress().GetData("Nevada");
        Assert.Equal((true, true, 1, 0), (nevada.Complete, nevada.Unlock, nevada.ErrorCount, nevada.HintCount));
        Assert.True(Progress().TryGetData("42", out _));
        Assert.Equal(1, _prefs.GetProgressVersion());
    }

    [Theory]
    [InlineData(0, """[{"ID":"harbour","Complete":true}]""", 1)]
    [InlineData(1, """[{"ID":"harbour","Complete":true,"FindItem":null,"PackData":null},null]""", 1)]
    [InlineData(
        1,
        """[{"ID":"harbour","Complete":true,"Life":"x","FindItem":[5],"PackData":7},3,{"ID":"market","Time":"?"}]""",
        1
    )]
    [InlineData(1, """[{"ID":"harbour","Compl""", 0)]
    [InlineData(0, """{"Data":5}""", 0)]
    [InlineData(1, """{"Data":[]}""", 0)]
    public void Whatever_is_saved_the_game_starts(int version, string text, int complete)
    {
        _prefs.SetProgressVersion(version);
        _prefs.SetProgress(text);

        var progress = Progress();

        Assert.Equal(complete, progress.GetCompleteCount());
        Assert.Empty(progress.GetData("harbour").FindItem);
        Assert.Equal(12, progress.GetData("harbour").PackData.PackCount);
        if (complete == 0)
            Assert.Equal(text, _host.App.Store.GetText("progress_damaged"));
    }
}

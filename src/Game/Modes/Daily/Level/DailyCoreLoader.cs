namespace Code.Daily;

/// <summary>The picture of a day: everything hides where it was authored, at every start.</summary>
public sealed class DailyCoreLoader(LevelPicture picture, DailyRequest request) : LoadedLevel(request, picture)
{
    protected override Task HideItems(CancellationToken ct)
    {
        All.AddRange(Instance.Items);
        Hidden.AddRange(Instance.Items);
        return Task.CompletedTask;
    }
}

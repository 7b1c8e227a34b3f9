namespace Code.Main.RemoteContent;

/// <summary>The parts of a place.</summary>
[Flags]
public enum LevelContent
{
    /// <summary>Its photo.</summary>
    Preview = 1,

    /// <summary>What surrounds it at home.</summary>
    Ground = 2,

    /// <summary>All that the home screen shows.</summary>
    Meta = 3,

    /// <summary>What it takes to play there.</summary>
    Level = 4,
    All = 65535,
}

public interface IMainLevelsContentProvider : IRemoteContentProvider<PlaceRequest, LevelContent>;

/// <summary>Knows the content of the places of the journey, however they are played.</summary>
public sealed class MainLevelsContentProvider(CoreConfig config)
    : BaseRemoteContentProvider<PlaceRequest, LevelContent>,
        IMainLevelsContentProvider
{
    protected override IEnumerable<object> GetContentObjects(PlaceRequest item, LevelContent kinds)
    {
        var level = item.Level;
        IEnumerable<ContentReference?> parts =
        [
            kinds.HasFlag(LevelContent.Preview) ? level.Preview : null,
            kinds.HasFlag(LevelContent.Ground) ? level.Ground : null,
            .. kinds.HasFlag(LevelContent.Level)
                ? [level.Level, .. level.GetContentBackground(config.GetQuality()), item.Collection]
                : Enumerable.Empty<ContentReference?>(),
        ];
        return parts.Where(part => !part.IsNullOrEmpty())!;
    }

    protected override IReadOnlyDictionary<string, object> GetMetadata(PlaceRequest item) =>
        new Dictionary<string, object>
        {
            [Path.Analytic.Parameter.Level] = item.Level.UID,
            [Path.Analytic.Parameter.LevelNumber] = item.Number,
            [Path.Analytic.Parameter.Game] = item.Mode.Type,
        };
}

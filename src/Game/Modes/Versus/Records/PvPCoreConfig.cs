namespace Code.Core.PvP;

/// <summary>
/// The match that was chosen last. It lives as long as the game runs, since home screen and match share nothing else; nobody may
/// ask for its parts before the first one is chosen.
/// </summary>
public sealed class PvPCoreConfig : IGameConfig, IPvPConfigReader
{
    GenerateLevelData? _level;
    ProfileData? _player,
        _opponent;

    public event Action<PvPProgressData>? SetLevelDirty;

    /// <summary>Whether the computer plays and says so. Otherwise it comes as a rival with a name and a face.</summary>
    public bool WithAI { get; private set; }

    public GenerateLevelData GetLevelData() => Chosen(_level);

    public ProfileData GetOpponentData() => Chosen(_opponent);

    public ProfileData GetPlayerData() => Chosen(_player);

    public void SetLevelData(GenerateLevelData level, ProfileData player, ProfileData opponent, bool withAI)
    {
        (_level, _player, _opponent) = (level, player, opponent);
        WithAI = withAI;
    }

    /// <summary>Tells that the level counts as played, before the record is saved.</summary>
    public void MakeLevelDirty(PvPProgressData progress) => SetLevelDirty?.Invoke(progress);

    /// <summary>A match shows faces in place of a name.</summary>
    public string GetName() => "";

    string IGameConfig.GetId() => throw NoOrder;

    int IGameConfig.GetLevelIter(string uid) => throw NoOrder;

    static NotImplementedException NoOrder => new("The level of a match has no place in an order.");

    static T Chosen<T>(T? part)
        where T : class => part ?? throw new InvalidOperationException("No match has been chosen yet.");
}

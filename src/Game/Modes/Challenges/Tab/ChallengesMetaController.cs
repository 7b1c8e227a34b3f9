using Code.Airplane;

namespace Code.Challenges;

/// <summary>
/// Leads through the tab: first the groups, then the levels of one. Whoever comes back from a level is with its group again.
/// </summary>
public sealed class ChallengesMetaController(
    IWindowFactory factory,
    ILevelLoader levels,
    ChallengeConfig config,
    MetaConfig metaConfig,
    Transform transform
) : IInitializable
{
    ChallengesGroupSelectorView? _groupSelectorView;
    ChallengeLevelSelectorView? _levelSelectorView;

    public void Initialize()
    {
        if (metaConfig.GetChallengeGroup() is { } group)
            OpenLevelSelector(group);
        else
            OpenGroupSelector();
    }

    public void OpenGroupSelector()
    {
        metaConfig.SetChallengeGroup(null);
        Close(ref _levelSelectorView);
        _groupSelectorView = factory.CreateWindow<ChallengesGroupSelectorView>(Window.ChallengeGroupTab, transform);
        _groupSelectorView.OnGroupSelected += OpenLevelSelector;
    }

    public void OpenLevelSelector(ChallengeGroupDescriptor group)
    {
        Close(ref _groupSelectorView);
        _levelSelectorView = factory.CreateWindow<ChallengeLevelSelectorView>(Window.ChallengeLevelTab, transform);
        _levelSelectorView.Open(group);
        metaConfig.SetChallengeGroup(group);
        _levelSelectorView.OnReturnClicked += OpenGroupSelector;
        _levelSelectorView.OnLevelSelected += level => levels.Play(config.At(level));
    }

    void Close<T>(ref T? view)
        where T : Component
    {
        if (view != null)
            factory.CloseWindow(view.Object);
        view = null;
    }
}

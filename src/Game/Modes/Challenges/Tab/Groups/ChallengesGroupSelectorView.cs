namespace Code.Challenges;

/// <summary>The list of all groups.</summary>
public sealed class ChallengesGroupSelectorView : Component, IInitializable
{
    public PooledScrollRectGridController Controller = null!;

    Container _container = null!;

    public event Action<ChallengeGroupDescriptor>? OnGroupSelected;

    public void Select(ChallengeGroupDescriptor group) => OnGroupSelected?.Invoke(group);

    public void Initialize() => Controller.Open(_container);

    void Construct(Container container) => _container = container;
}

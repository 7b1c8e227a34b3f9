using Code.Airplane;

namespace Code.Challenges;

/// <summary>All levels of all groups. Whoever comes back finds the list where it was left, as long as the game runs.</summary>
public sealed class ChallengeLevelSelectorGridView : Component, IInitializable
{
    const int Nowhere = -1;

    public PooledScrollRectGridController Controller = null!;

    Container _container = null!;
    IChallengeProgress _progress = null!;
    ChallengeConfig _config = null!;
    IPrefs _prefs = null!;
    ILevelLoader _levelLoader = null!;
    float _position;

    public void Initialize()
    {
        Controller.Open(_container);
        int position = _prefs.GetChallengeScrollPositionY();
        if (position == Nowhere)
            Controller.MoveTo(ElementStates.FirstOpen(_config.Groups.SelectMany(group => group.Levels), _progress));
        else
            Controller.Position = position;
        _position = Controller.Position;
        Controller.Scroll.Moved += _ => _position = Controller.Position;
    }

    public void Select(ChallengeLevelDescriptor level) => _levelLoader.Play(_config.At(level));

    /// <summary>By now the list has no measures any more.</summary>
    protected override void OnDestroyed() => _prefs.SetChallengeScrollPositionY((int)_position);

    void Construct(
        Container container,
        IChallengeProgress progress,
        ChallengeConfig config,
        IPrefs prefs,
        ILevelLoader levelLoader
    )
    {
        (_container, _progress, _config) = (container, progress, config);
        (_prefs, _levelLoader) = (prefs, levelLoader);
    }
}

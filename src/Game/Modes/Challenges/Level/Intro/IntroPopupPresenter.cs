namespace Code.Challenges;

/// <summary>
/// Says before a challenge what is to be found, and in which time. The window is there before the curtain opens, and comes up
/// when it has: nobody should miss its entrance, and nobody can search before.
/// </summary>
public sealed class IntroPopupPresenter(ILevel level, IWindowFactory windowFactory, ChallengeRequest request)
    : IIntroObserver,
        ILateInitializable,
        IStartGame
{
    IntroPopupView? _popUp;

    public event Action? OnIntroComplete;

    public void LateInitialize()
    {
        var pictures = level.GetInstance().GetCollection().Sprites;
        var items = level
            .GetAllItem()
            .GroupBy(item => item!.Type)
            .Select(kind => new ItemDescription(pictures.GetValueOrDefault(kind.Key), kind.Count()))
            .ToArray();
        _popUp = windowFactory.CreateWindow<IntroPopupView>(
            new AddressablesWindowReference(new(IntroWindow.For(items.Length).Key)),
            includeSafeArea: false,
            new IntroPopup.Context(
                () => OnIntroComplete?.Invoke(),
                items,
                ChallengeTimes.AreLimited ? ChallengeTimes.LimitOf(request.Level.Difficulty) : null
            )
        );
    }

    public void StartGame() => _popUp!.PopUp.Enter();
}

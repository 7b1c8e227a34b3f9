namespace Code.Core.PvP;

/// <summary>Shows something of whoever asks for a duel, as soon as it is known who that is.</summary>
public abstract class OpponentView : Component
{
    readonly CancellationTokenSource _lifetime = new();

    public void Construct(IPvPOpponent opponent, ILocalization texts) => ShowAsync(opponent, texts, _lifetime.Token).Forget();

    protected override void OnDestroyed() => _lifetime.CancelAndDispose();

    protected abstract void Show(ProfileData opponent, ILocalization texts);

    async Task ShowAsync(IPvPOpponent opponent, ILocalization texts, CancellationToken ct) =>
        Show(await opponent.GetData(ct), texts);
}

/// <summary>Says who asks.</summary>
public sealed class OpponentMessageRequest : OpponentView
{
    const string Fallback = "<color=#F92357>{0}</color> challenges you to a duel!";

    public Label Description = null!;

    protected override void Show(ProfileData opponent, ILocalization texts) =>
        texts.Write(
            Description,
            () => (texts.GetLocalizedString(Path.Localization.PvPGameRequest) ?? Fallback).Replace("{0}", opponent.NickName)
        );
}

/// <summary>How many matches they have won.</summary>
public sealed class OpponentProfileWinView : OpponentView
{
    public Label Count = null!;

    protected override void Show(ProfileData opponent, ILocalization texts) => CountView.Write(texts, Count, opponent.Win);
}

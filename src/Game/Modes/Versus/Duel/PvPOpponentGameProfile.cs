namespace Code.Core.PvP;

/// <summary>Fills the badge of whoever asks for a duel.</summary>
public sealed class PvPOpponentGameProfile(IProfilePictureProvider pictures, IPvPOpponent opponent, IIconFacade facade)
    : IInitializable,
        IDisposable
{
    readonly CancellationTokenSource _lifetime = new();

    public void Initialize() => ShowAsync(_lifetime.Token).Forget();

    public void Dispose() => _lifetime.CancelAndDispose();

    async Task ShowAsync(CancellationToken ct) =>
        await new PvPGameProfile(pictures, facade, await opponent.GetData(ct)).InitializeAsync(ct, null);
}

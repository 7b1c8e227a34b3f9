/*
 * Waits for the player's country code and then sets the matching flag; destroying the component
 * cancels the token, so a late answer no longer reaches the image.
 */
namespace Code.Core.PvP;

/// <summary>Shows the player's flag.</summary>
public sealed class PvPPlayerFlag : Component
{
    readonly CancellationTokenSource _lifetime = new();

    public Image Flag = null!;

    public void Construct(ILocationTracker location, IFlagProvider flags) => ShowAsync(location, flags, _lifetime.Token).Forget();

    protected override void OnDestroyed() => _lifetime.CancelAndDispose();

    async Task ShowAsync(ILocationTracker location, IFlagProvider flags, CancellationToken ct) =>
        Flag.Sprite = flags.GetFlagOfPlayer(await location.GetCountryCodeAsync(ct));
}

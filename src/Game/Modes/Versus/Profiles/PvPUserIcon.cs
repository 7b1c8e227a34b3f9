namespace Code.Core.PvP;

/// <summary>The face of one side, without a frame.</summary>
public sealed class PvPUserIcon : Component
{
    readonly CancellationTokenSource _lifetime = new();

    public enum Type
    {
        Player,
        Bot,
    }

    public Image Icon = null!;

    public Type User;

    public void Construct(IProfilePictureProvider pictures, PvPCoreConfig match) =>
        ShowAsync(pictures, match, _lifetime.Token).Forget();

    protected override void OnDestroyed() => _lifetime.CancelAndDispose();

    async Task ShowAsync(IProfilePictureProvider pictures, PvPCoreConfig match, CancellationToken ct)
    {
        var profile = User == Type.Player ? match.GetPlayerData() : match.GetOpponentData();
        var picture = await pictures.GetPictureAsync(profile.Icon, ct);
        (Icon.Art, Icon.Sprite) = (null, picture);
    }
}

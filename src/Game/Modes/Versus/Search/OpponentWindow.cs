namespace Code.Core.PvP;

/// <summary>Fills the column with faces drawn by chance.</summary>
public sealed class OpponentWindow(
    IProfilePictureProvider pictures,
    IProfileSpriteReferenceProvider chance,
    OpponentWindowFacade facade
) : IInitializable, IDisposable
{
    readonly CancellationTokenSource _lifetime = new();

    public void Initialize() => FillAsync(_lifetime.Token).Forget();

    public void Dispose() => _lifetime.CancelAndDispose();

    async Task FillAsync(CancellationToken ct)
    {
        for (int i = 0; i < OpponentWindowFacade.Faces; i++)
        {
            var face = await pictures.GetPictureAsync(chance.GetRandomPictureSprite(), ct);
            for (int place = i; place < facade.Opponents.Length; place += OpponentWindowFacade.Faces)
                facade.Opponents[place].Sprite = face;
        }
    }
}

namespace Code.Core.PvP;

/// <summary>Puts together how both sides of a match look.</summary>
public interface IPvPProfileProvider
{
    /// <summary>Somebody else each time.</summary>
    Task<ProfileData> GetOpponentData(CancellationToken token);

    Task<ProfileData> GetPlayerData(CancellationToken token);
}

/// <inheritdoc cref="IPvPProfileProvider"/>
public sealed class PvPProfileProvider(
    IProfileSpriteReferenceProvider chance,
    IProfilePictureProvider pictures,
    IFlagProvider flags,
    ILocationTracker location,
    IProfileNameView name,
    IProgress progress,
    Prefs prefs,
    IAddressablesService content,
    PvPProfileProvider.Settings settings
) : IPvPProfileProvider, IInitializable, IDisposable
{
    /// <summary>From then on rivals are not taken for people who play nothing else.</summary>
    const int Experienced = 30;

    readonly CancellationTokenSource _lifetime = new();
    Task<OpponentRawData[]>? _opponents;

    public void Initialize() => _opponents = LoadAsync(_lifetime.Token);

    public void Dispose() => _lifetime.CancelAndDispose();

    public async Task<ProfileData> GetOpponentData(CancellationToken token)
    {
        // Without a list there is no rival; the next one who asks tries again.
        if (_opponents is not { IsFaulted: false })
            Initialize();
        var opponents = await _opponents!;
        token.ThrowIfCancellationRequested();
        var opponent = opponents[Chance.Range(0, opponents.Length)];
        return new()
        {
            NickName = opponent.NickName,
            Country = flags.GetFlag(opponent.Country),
            Icon = DrawPicture(opponent.Likeness),
            Frame = chance.GetRandomFrameSprite(),
            Win = DrawWins(),
        };
    }

    public async Task<ProfileData> GetPlayerData(CancellationToken token)
    {
        string nickName = name.GetName(),
            country = await location.GetCountryCodeAsync(token);
        string? frame = prefs.GetProfileFrame();
        return new()
        {
            NickName = nickName,
            Country = flags.GetFlagOfPlayer(country),
            Icon = PictureOfPlayer,
            Frame = pictures.HasFrameId(frame) ? frame! : pictures.GetDefaultFrameID(),
            Win = prefs.GetPvPProgress().Win,
        };
    }

    string PictureOfPlayer =>
        prefs.GetProfilePicture() is { } picture && pictures.HasPictureId(picture) ? picture : pictures.GetDefaultPictureID();

    /// <summary>The faces of both sides run side by side, so a rival who looks like the player is drawn again.</summary>
    string DrawPicture(Art.Likeness likeness)
    {
        const int patience = 20;
        string picture = chance.GetRandomPictureSprite(likeness);
        for (int i = 0; i < patience && picture == PictureOfPlayer; i++)
            picture = chance.GetRandomPictureSprite(likeness);
        return picture;
    }

    /// <summary>As many as fit somebody who has come as far as the player.</summary>
    int DrawWins()
    {
        int iter = progress.GetIter(),
            usual = iter <= Experienced ? 2 * iter : iter / 2;
        return Math.Max(0, (int)Chance.Range(settings.OpponentWinMin * usual, settings.OpponentWinMax * usual));
    }

    async Task<OpponentRawData[]> LoadAsync(CancellationToken ct)
    {
        using var file = content.LoadAssetAsync<byte[]>(settings.Json, ct);
        await file.WaitForCompletionAsync(ct);
        return DataFile.Read<OpponentRawData[]>(file.Result) is { Length: > 0 } opponents
            ? opponents
            : throw new InvalidOperationException($"'{settings.Json.Key}' names no rivals.");
    }

    public sealed class Settings
    {
        /// <summary>The list of rivals.</summary>
        public ContentReference Json = new("versus/opponents");

        /// <summary>How many matches they have won, in shares of what is usual.</summary>
        public float OpponentWinMin = .5f,
            OpponentWinMax = 1.5f;
    }
}

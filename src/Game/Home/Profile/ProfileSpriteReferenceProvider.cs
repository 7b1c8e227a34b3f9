namespace Code.UI.Passport;

/// <summary>The faces and frames that there are, by the names under which profiles remember them.</summary>
public interface IProfilePictureProvider
{
    Task<Sprite> GetPictureAsync(string id, CancellationToken ct);

    Task<Sprite> GetFrameAsync(string id, CancellationToken ct);

    string GetDefaultPictureID();

    string GetDefaultFrameID();

    bool HasPictureId(string? id);

    bool HasFrameId(string? id);
}

/// <summary>Draws faces and frames for rivals.</summary>
public interface IProfileSpriteReferenceProvider
{
    /// <summary>The name of a face.</summary>
    string GetRandomPictureSprite();

    /// <summary>The name of a face that suits somebody.</summary>
    string GetRandomPictureSprite(Art.Likeness likeness);

    /// <summary>The name of a frame.</summary>
    string GetRandomFrameSprite();
}

/// <inheritdoc cref="IProfilePictureProvider"/>
/// <remarks>Whatever was shown once is kept until the game ends.</remarks>
public sealed class ProfileSpriteReferenceProvider(IAddressablesService content, ProfileSpriteReferenceProvider.Settings settings)
    : IProfilePictureProvider,
        IProfileSpriteReferenceProvider,
        IDisposable
{
    readonly Dictionary<string, IAssetLoadOperation<Sprite>> _loads = [];

    public Task<Sprite> GetPictureAsync(string id, CancellationToken ct) => LoadAsync(Find(settings.Pictures, id), ct);

    public Task<Sprite> GetFrameAsync(string id, CancellationToken ct) => LoadAsync(Find(settings.Frames, id), ct);

    public string GetDefaultPictureID() => settings.Pictures[0].ID;

    public string GetDefaultFrameID() => settings.Frames[0].ID;

    public bool HasPictureId(string? id) => Array.Exists(settings.Pictures, entry => entry.ID == id);

    public bool HasFrameId(string? id) => Array.Exists(settings.Frames, entry => entry.ID == id);

    public string GetRandomPictureSprite() => GetRandomPictureSprite(Art.Likeness.Anybody);

    public string GetRandomPictureSprite(Art.Likeness likeness) =>
        Draw(Array.FindAll(settings.Pictures, entry => entry.Suits(likeness)));

    public string GetRandomFrameSprite() => Draw(settings.Frames);

    public void Dispose()
    {
        foreach (var load in _loads.Values)
            load.Dispose();
        _loads.Clear();
    }

    static ContentReference Find(SpriteAssetReferenceWithID[] entries, string id) =>
        entries.First(entry => entry.ID == id).Sprite;

    static string Draw(SpriteAssetReferenceWithID[] entries)
    {
        var offered = Array.FindAll(entries, entry => !entry.InProfileIgnore);
        return offered[Chance.Range(0, offered.Length)].ID;
    }

    async Task<Sprite> LoadAsync(ContentReference reference, CancellationToken ct)
    {
        if (!_loads.TryGetValue(reference.Key, out var load))
            _loads[reference.Key] = load = content.LoadAssetAsync<Sprite>(reference, default);
        await load.WaitForCompletionAsync(ct);
        // Whoever wanted it may have gone in the frame in which it came.
        ct.ThrowIfCancellationRequested();
        return load.Result!;
    }

    /// <summary>In the order in which the passport offers them. The first of each is everybody's at the beginning.</summary>
    public sealed class Settings
    {
        const int Faces = 14;

        public SpriteAssetReferenceWithID[] Pictures =
        [
            .. Enumerable.Range(1, Faces).Select(static number => Face(new(number - 1), $"{number:00}")),
            Entry("faces", Path.AIProfile.Icon, isIgnored: true),
        ];

        public SpriteAssetReferenceWithID[] Frames =
        [
            .. new[] { "plain", "scallops", "rope", "rays", "laurel", "waves", "lamps", "lace" }.Select(static name =>
                Entry("frames", name)
            ),
            Entry("frames", Path.AIProfile.Frame, isIgnored: true),
        ];

        static SpriteAssetReferenceWithID Face(Art.ProfileFace face, string id) =>
            Entry("faces", id) with
            {
                Likeness = face.Likeness,
            };

        static SpriteAssetReferenceWithID Entry(string folder, string id, bool isIgnored = false) =>
            new(isIgnored, id, new($"profile/{folder}/{id}"));
    }
}

/// <param name="InProfileIgnore">Not for players, and not for rivals drawn by chance.</param>
/// <param name="ID">What profiles remember.</param>
public readonly record struct SpriteAssetReferenceWithID(bool InProfileIgnore, string ID, ContentReference Sprite)
{
    /// <summary>Whom a face shows.</summary>
    public Art.Likeness Likeness { get; init; }

    public bool Suits(Art.Likeness other) =>
        Likeness == other || Likeness == Art.Likeness.Anybody || other == Art.Likeness.Anybody;
}

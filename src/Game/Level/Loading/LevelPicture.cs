namespace Code.Logic;

/// <summary>
/// Brings the picture of a level into its scene, with everything that was drawn into it. It is taken away when the scene ends.
/// </summary>
public sealed class LevelPicture(LevelRequest request, IAddressablesService content, LevelQuality quality) : IDisposable
{
    readonly List<IAddressableOperation> _operations = [];

    public async Task<Level> LoadAsync(CancellationToken ct)
    {
        var root = Keep(content.InstantiateAsync(request.Picture!, ct));
        await root.WaitForCompletionAsync(ct);
        ct.ThrowIfCancellationRequested();
        var level = root.Result!.Get<Level>()!;
        foreach (var preset in request.Presets)
            if (preset.Quality == quality)
                await ShowBackgrounds(level, preset, ct);
        return level;
    }

    /// <summary>Loads something that is needed as long as the picture.</summary>
    public async Task<T> LoadAsync<T>(ContentReference key, CancellationToken ct)
        where T : class
    {
        var load = Keep(content.LoadAssetAsync<T>(key, ct));
        await load.WaitForCompletionAsync(ct);
        return load.Result!;
    }

    public void Dispose()
    {
        foreach (var operation in _operations)
            operation.Dispose();
    }

    async Task ShowBackgrounds(Level level, QualityPreset preset, CancellationToken ct)
    {
        var sprites = preset.Backgrounds.Select(key => Keep(content.LoadAssetAsync<Sprite>(key!, ct))).ToArray();
        for (int i = 0; i < sprites.Length; i++)
        {
            await sprites[i].WaitForCompletionAsync(ct);
            var (shown, print) = (level.Backgrounds[i], sprites[i].Result!);
            // A level may play in a part of its picture. Another print of the same size shows the same part.
            shown.Sprite = shown.Sprite?.Texture.Size == print.Texture.Size ? new(print.Texture, shown.Sprite.Part) : print;
        }
        level.UpdateBounds();
    }

    T Keep<T>(T operation)
        where T : IAddressableOperation
    {
        _operations.Add(operation);
        return operation;
    }
}

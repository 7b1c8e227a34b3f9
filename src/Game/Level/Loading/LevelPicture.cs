using Code.Core;
using Code.Data;
using Code.Services.Addressables;

namespace Code.Logic;

/// <summary>Brings the picture of a level into its scene, with everything that was drawn into it, and keeps what that took.</summary>
public sealed class LevelPicture(IAddressablesService content) : IDisposable
{
    readonly List<IAddressableOperation> _operations = [];

    public async Task<Level> LoadAsync(LevelDescriptor level, LevelQuality quality, CancellationToken ct)
    {
        var root = Keep(content.InstantiateAsync(level.Level!, ct));
        await root.WaitForCompletionAsync(ct);
        ct.ThrowIfCancellationRequested();
        var instance = root.Result!.Get<Level>()!;
        foreach (var preset in level.Presets)
            if (preset.Quality == quality)
                await ShowBackgrounds(instance, preset, ct);
        return instance;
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

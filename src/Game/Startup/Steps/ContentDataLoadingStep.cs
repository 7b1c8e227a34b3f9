using Code.Challenges;

namespace Code.Bootstrap;

/// <summary>
/// Loads the lists of all levels. Without them there is no game, so the player may try again as often as it takes.
/// </summary>
public sealed class ContentDataLoadingStep(
    Container parentContainer,
    IAddressablesService addressables,
    IGlobalWindowFactory windowFactory,
    ContentDataLoadingStep.Settings settings
) : IBootstrapStep
{
    public bool CreateSubcontainer => true;

    public async Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        var loadOp = await LoadDataAsync(ct, progress);
        ct.ThrowIfCancellationRequested();
        var data = loadOp.Result!;
        container.Bind<IDisposable>().FromInstance(loadOp);
        container.Bind<IReadOnlyList<LevelDescriptor>>().FromInstance(data.Levels);
        container.Bind<IReadOnlyList<DifferenceLevelDescriptor>>().FromInstance(data.DifferenceLevels);
        container.Bind<IReadOnlyList<DailyLevelDescriptor>>().FromInstance(data.DailyLevels);
        container.Bind<IReadOnlyList<ChallengeGroupLocalDescriptor>>().FromInstance(data.ChallengeGroups);
        container.BindInstance(data.CollectionAssetProvider);
        container.BindInstance(data.GenerateLevelAssetProvider);
        container.ResolveRoots();
        progress?.Report(1);
    }

    async Task<IAssetLoadOperation<ContentData>> LoadDataAsync(CancellationToken ct, IProgress<float>? progress)
    {
        while (true)
        {
            var loadOp = addressables.LoadAssetAsync<ContentData>(settings.ContentDataRef, ct);
            try
            {
                await loadOp.WaitForCompletionAsync(ct, progress);
                return loadOp;
            }
            catch (Exception error) when (error is not OperationCanceledException)
            {
                Log.Warning($"The list of levels could not be loaded: {error.Message}");
                loadOp.Dispose();
            }
            await ShowDialogAsync(ct);
        }
    }

    /// <summary>Ends when the player wants to try again.</summary>
    async Task ShowDialogAsync(CancellationToken ct)
    {
        var dialogCs = new TaskCompletionSource();
        using var end = ct.Register(() => dialogCs.TrySetCanceled(ct), useSynchronizationContext: true);
        windowFactory
            .CreateWindow<IDialog>(Window.ContentDataLoadFailedDialog, parentContainer)
            .SetAcceptCallback(() => dialogCs.TrySetResult());
        await dialogCs.Task;
    }

    public sealed class Settings
    {
        public ContentReference ContentDataRef = new("content");
    }
}

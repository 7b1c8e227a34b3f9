namespace Code.Bootstrap;

/// <summary>
/// Uses newer content from this start on, if it comes soon. Whatever keeps it from coming, the game goes on with what is there
/// and looks again next time.
/// </summary>
public sealed class AddressablesCatalogsUpdater(AddressablesService addressables) : IAsyncInitializable
{
    /// <summary>How long a player waits for it at most.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        if (!RemoteContent.MayBeNewerThan(addressables.GetCombinedLocalHash()))
            return;
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(ct);
        limit.CancelAfter(Patience);
        addressables.OnCatalogUpdated += ReadAnew;
        try
        {
            await addressables.UpdateCatalogsIfNeededAsync(limit.Token, progress);
        }
        catch (OperationCanceledException) when (!ct.IsCancellationRequested)
        {
            Log.Info("The content server takes its time; what comes is used from the next start on.");
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Warning($"There is no newer content: {error.Message}");
        }
        finally
        {
            addressables.OnCatalogUpdated -= ReadAnew;
        }
    }

    /// <summary>What was read before would hide the new places: they have no name there, and no turn in the journey.</summary>
    static void ReadAnew()
    {
        PelloqManager.Instance.Config.Reset();
        PelloqManager.Instance.Texts.Reset();
    }
}

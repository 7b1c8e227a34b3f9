using System.Globalization;
using Code.Data;
using Code.Services.Addressables;
using Code.Services.LateInitializeService;
using Mirvane.Foundation;
using Mirvane.PelloqSDK;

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
        if (!ShouldTryUpdate())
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

    /// <summary>The configuration can name the catalog that it belongs to.</summary>
    bool ShouldTryUpdate() =>
        !AppHost.RemoteConfig.TryGetValue($"{Path.RemoteConfig.Keys.ContentData}/Hash", out string? hash)
        || !UInt128.TryParse(hash, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var version)
        || version != addressables.GetCombinedLocalHash();

    /// <summary>What was read before would hide the new places: they have no name there, and no turn in the journey.</summary>
    static void ReadAnew()
    {
        PelloqManager.Instance.Config.Reset();
        PelloqManager.Instance.Texts.Reset();
    }
}

using System.Text;

namespace Code.Bootstrap;

/// <summary>
/// Brings up the framework: configuration, texts and statistics are there from then on. Without its words and rules the game is
/// not complete, and does not begin.
/// </summary>
public sealed class AppHostInitializationStep : IBootstrapStep
{
    public bool CreateSubcontainer => false;

    public async Task RunAsync(Container container, CancellationToken ct, IProgress<float>? progress)
    {
        try
        {
            _ = DataFile.Read<TextFile>(ShippedFile.Read("texts/en"));
            _ = Json.Parse(Encoding.UTF8.GetString(ShippedFile.Read("default-game-config")));
        }
        catch
        {
            // The start-up picture, which tells the player, hears of failures from the next frame on.
            await Step.NextFrame(ct);
            throw;
        }
        await AppHost.InitializeAsync(ct, progress);
    }
}

using System.Net;
using System.Net.Http.Headers;

namespace Roamly.Engine;

/// <summary>
/// Plain files of the web with content that is newer than the program: a catalog for each version of the program, and the bundles
/// of all catalogs by name and hash. Used away from the main thread.
/// </summary>
public sealed class ContentServer
{
    const int LongestCatalog = 4 << 20;

    readonly Uri _address;
    readonly Computer _computer;

    readonly TimeSpan _patience;

    ContentServer(Uri address, Computer computer, TimeSpan patience) =>
        (_address, _computer, _patience) = (address, computer, patience);

    /// <summary>None without an address, or with one where others could change what comes.</summary>
    /// <param name="patience">How long it may say nothing; 15 seconds if nothing else is said.</param>
    public static ContentServer? At(string? address, Computer computer, TimeSpan? patience = null)
    {
        if (string.IsNullOrWhiteSpace(address))
            return null;
        if (Uri.TryCreate(address.TrimEnd('/') + '/', UriKind.Absolute, out var uri) && IsSafe(uri))
            return new(uri, computer, patience ?? TimeSpan.FromSeconds(15));
        Log.Warning($"No content is fetched from '{address}': it takes an address with https.");
        return null;
    }

    /// <summary>Whether nobody on the way can read or change what comes from there.</summary>
    public static bool IsSafe(Uri address) =>
        address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback;

    /// <summary>The newest catalog for this program, or none.</summary>
    public async Task<byte[]?> GetCatalogAsync(CancellationToken stop)
    {
        using var file = await OpenAsync($"{Computer.Version}/{Catalog.File}", 0, stop);
        if (file == null)
            return null;
        var text = new MemoryStream();
        byte[] piece = new byte[16 << 10];
        for (int read; (read = await file.ReadAsync(piece)) > 0; text.Write(piece, 0, read))
            if (text.Length > LongestCatalog)
                throw new DownloadException(DownloadTrouble.Content, "The catalog of the content server has no end.");
        return text.ToArray();
    }

    /// <summary>Opens a bundle, from some byte on if the server can do that.</summary>
    public async Task<ServerFile> OpenAsync(CatalogBundle bundle, long from, CancellationToken stop) =>
        await OpenAsync($"bundles/{bundle.Name}/{bundle.Hash}.bundle", from, stop)
        ?? throw new DownloadException(DownloadTrouble.Content, $"The content server has no bundle '{bundle.Name}'.");

    async Task<ServerFile?> OpenAsync(string path, long from, CancellationToken stop)
    {
        using var question = new HttpRequestMessage(HttpMethod.Get, new Uri(_address, path));
        if (from > 0)
            question.Headers.Range = new RangeHeaderValue(from, null);
        var silence = new Silence(_patience, stop);
        try
        {
            var answer = await silence.Limit(token => _computer.Send(question, token));
            if (answer.StatusCode == HttpStatusCode.NotFound)
            {
                answer.Dispose();
                silence.Dispose();
                return null;
            }
            return await ServerFile.OpenAsync(answer, from, silence, IsSafe);
        }
        catch
        {
            silence.Dispose();
            throw;
        }
    }
}

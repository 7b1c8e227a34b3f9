using System.Net;

namespace Roamly.Engine;

/// <summary>A file that is on its way from a server.</summary>
public sealed class ServerFile : IDisposable
{
    readonly HttpResponseMessage _answer;
    readonly Stream _stream;
    readonly Silence _silence;

    ServerFile(HttpResponseMessage answer, Stream stream, Silence silence, long start) =>
        (_answer, _stream, _silence, Start) = (answer, stream, silence, start);

    /// <summary>With which byte of the file it begins: simple servers always send the whole.</summary>
    public long Start { get; }

    /// <summary>How long the whole file is, if the server says so.</summary>
    public long? Length => Start + _answer.Content.Headers.ContentLength;

    /// <summary>The next piece; 0 at the end.</summary>
    public Task<int> ReadAsync(Memory<byte> piece) => _silence.Limit(token => _stream.ReadAsync(piece, token).AsTask());

    public void Dispose()
    {
        _answer.Dispose();
        _silence.Dispose();
    }

    /// <param name="from">The byte that was asked for.</param>
    /// <param name="isSafe">Whether an answer from there counts: the server may have sent us on.</param>
    internal static async Task<ServerFile> OpenAsync(
        HttpResponseMessage answer,
        long from,
        Silence silence,
        Predicate<Uri> isSafe
    )
    {
        try
        {
            if (answer.StatusCode == HttpStatusCode.RequestedRangeNotSatisfiable)
                throw new InvalidDataException("more has come than there is");
            bool isPart = answer.StatusCode == HttpStatusCode.PartialContent && answer.Content.Headers.ContentRange?.From == from;
            if (!isPart && answer.StatusCode != HttpStatusCode.OK)
                throw new DownloadException(DownloadTrouble.Content, $"The content server answers {(int)answer.StatusCode}.");
            if (answer.RequestMessage?.RequestUri is { } address && !isSafe(address))
                throw new DownloadException(DownloadTrouble.Content, $"The content server sends us to {address}.");
            var stream = await silence.Limit(answer.Content.ReadAsStreamAsync);
            return new(answer, stream, silence, isPart ? from : 0);
        }
        catch
        {
            answer.Dispose();
            throw;
        }
    }
}

namespace Roamly.Engine;

/// <summary>
/// One bundle on its way into the cache, for all who wait for it. It is written beside its final name and goes on where it was
/// cut off, also by an earlier run. It counts when every byte of it is right.
/// </summary>
sealed class BundleDownload
{
    const int Piece = 64 << 10;

    readonly CatalogBundle _bundle;
    readonly BundleCache _cache;
    readonly ContentServer _server;
    readonly CancellationToken _stop;
    long _done;

    public BundleDownload(CatalogBundle bundle, BundleCache cache, ContentServer server, CancellationToken stop)
    {
        (_bundle, _cache, _server, _stop) = (bundle, cache, server, stop);
        _done = cache.Begun(bundle.Name, bundle.Hash);
        Work = Task.Run(BringAsync, stop);
    }

    /// <summary>Ends when the bundle is in the cache, or with a <see cref="DownloadException"/>.</summary>
    public Task Work { get; }

    public long Size => _bundle.Size;

    /// <summary>How many bytes are here.</summary>
    public long Done => Interlocked.Read(ref _done);

    async Task BringAsync()
    {
        for (bool isLast = false; ; isLast = true)
            try
            {
                await ReceiveAllAsync();
                _cache.Finish(_bundle.Name, _bundle.Hash);
                return;
            }
            catch (InvalidDataException error)
            {
                _cache.Clear(_bundle.Name, _bundle.Hash);
                if (isLast)
                    throw new DownloadException(DownloadTrouble.Content, error.Message, error);
            }
    }

    /// <summary>A connection that is cut again and again serves as long as it brings something each time.</summary>
    async Task ReceiveAllAsync()
    {
        while (Begun() is var before && before < _bundle.Size)
            try
            {
                await ReceiveAsync(before);
                if (Begun() < _bundle.Size)
                    throw new DownloadException(DownloadTrouble.Connection, $"'{_bundle.Name}' ends too early.");
            }
            catch (DownloadException error) when (error.Trouble == DownloadTrouble.Connection && Begun() >= before + Piece)
            {
                // On with it from there.
            }
    }

    long Begun()
    {
        long begun = _cache.Begun(_bundle.Name, _bundle.Hash);
        Interlocked.Exchange(ref _done, begun);
        return begun;
    }

    async Task ReceiveAsync(long from)
    {
        using var file = await _server.OpenAsync(_bundle, from, _stop);
        if (file.Length is { } length && length != _bundle.Size)
            throw new DownloadException(
                DownloadTrouble.Content,
                $"The content server has {length} bytes for '{_bundle.Name}', not {_bundle.Size}."
            );
        Interlocked.Exchange(ref _done, file.Start);
        byte[] piece = new byte[Piece];
        try
        {
            using var part = _cache.Write(_bundle.Name, _bundle.Hash, file.Start, _bundle.Size);
            for (int read; (read = await file.ReadAsync(piece)) > 0; Interlocked.Add(ref _done, read))
            {
                if (Done + read > _bundle.Size)
                    throw new InvalidDataException($"it is longer than {_bundle.Size} bytes");
                part.Write(piece, 0, read);
            }
        }
        catch (Exception error) when (BundleCache.IsFull(error))
        {
            _cache.Clear(_bundle.Name, _bundle.Hash);
            throw new DownloadException(DownloadTrouble.Storage, $"There is no room for '{_bundle.Name}'.", error);
        }
    }
}

namespace Roamly.Engine;

/// <summary>
/// Decides which catalog holds. The program brings one along. A newer one takes its place as soon as everything is here that the
/// player had before: an update never takes anything away, and no place is made of two versions. Both newer ones are named by the
/// program's own, so that another version of the program begins afresh.
/// </summary>
sealed class CatalogShelf
{
    /// <summary>Bytes of the disk that are left to others, saved games among them.</summary>
    const long Reserve = 100_000_000;

    readonly BundleStore _store;
    readonly string _folder;
    readonly Catalog _own;

    /// <summary>Reads the catalogs that lie on the disk.</summary>
    /// <param name="shipped">The folder with the program's own content.</param>
    /// <param name="folder">Where newer catalogs are kept.</param>
    public CatalogShelf(string shipped, string folder, BundleStore store)
    {
        (_folder, _store) = (folder, store);
        _own = Catalog.Read(File.ReadAllBytes(Path.Combine(shipped, Catalog.File)));
        store.Add(shipped, _own);
        Current = Read(Adopted) is { } adopted && IsComplete(_own, adopted) ? adopted : _own;
        Coming = Read(Next);
        if (Coming != null && IsComplete(Current, Coming))
            Adopt();
    }

    /// <summary>The one that holds.</summary>
    public Catalog Current { get; private set; }

    /// <summary>A newer one, for which something has yet to come.</summary>
    public Catalog? Coming { get; private set; }

    /// <summary>Bundles with all that came with the program, as it is now.</summary>
    public IEnumerable<CatalogBundle> Replacing => Successors(_own, Current);

    string Adopted => Path.Combine(_folder, $"{_own.Hash}.catalog");
    string Next => Path.Combine(_folder, $"{_own.Hash}.coming");

    /// <summary>Asks for a newer catalog and fetches what it takes. True if it can be adopted.</summary>
    public async Task<bool> FetchNewestAsync(ContentServer server, CancellationToken stop)
    {
        if (await server.GetCatalogAsync(stop) is not { } text)
            return false;
        var newest = Catalog.Read(text);
        if (newest.Hash == Current.Hash)
        {
            // Something newer may have been taken back before it was used.
            File.Delete(Next);
            Coming = null;
            return false;
        }
        if (Current.Entries.FirstOrDefault(entry => newest.Find(entry.Key) == null) is { } lost)
            throw new InvalidDataException($"The content server's catalog lacks '{lost.Key}'.");
        Keep(text);
        Coming = newest;
        var missing = Successors(Current, newest).Where(bundle => !_store.Has(bundle)).ToArray();
        if (missing.Sum(bundle => bundle.Size) > Computer.FreeSpace(_folder) - Reserve)
            throw new DownloadException(DownloadTrouble.Storage, "There is no room for newer content.");
        foreach (var bundle in missing)
            await _store.Download(bundle).Work;
        // The player may have got something meanwhile that has a newer version, too.
        return IsComplete(Current, newest);
    }

    /// <summary>Lets the newer catalog hold from now on.</summary>
    public void Adopt()
    {
        try
        {
            File.Move(Next, Adopted, overwrite: true);
            (Current, Coming) = (Coming!, null);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Newer content has to wait: {error.Message}");
        }
    }

    bool IsComplete(Catalog from, Catalog to) =>
        from.Entries.All(entry => to.Find(entry.Key) != null) && Successors(from, to).All(_store.Has);

    /// <summary>The bundles in which a newer catalog has what is here of an older one.</summary>
    HashSet<CatalogBundle> Successors(Catalog from, Catalog to)
    {
        var here = from.Bundles.Where(_store.Has).ToHashSet();
        return
        [
            .. from
                .Entries.Where(entry => from.BundlesFor(entry).All(here.Contains))
                .SelectMany(entry => to.BundlesFor(to.Find(entry.Key)!)),
        ];
    }

    /// <summary>Writes down what is on its way, and forgets what belonged to other versions of the program.</summary>
    void Keep(byte[] text)
    {
        foreach (string file in Directory.CreateDirectory(_folder).EnumerateFiles().Select(file => file.FullName))
            if (!Path.GetFileName(file).StartsWith(_own.Hash, StringComparison.Ordinal))
                File.Delete(file);
        string unfinished = Next + ".part";
        File.WriteAllBytes(unfinished, text);
        File.Move(unfinished, Next, overwrite: true);
    }

    static Catalog? Read(string path)
    {
        try
        {
            return File.Exists(path) ? Catalog.Read(File.ReadAllBytes(path)) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Warning($"A newer content catalog is left out: {error.Message}");
            return null;
        }
    }
}

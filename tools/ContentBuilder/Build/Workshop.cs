using System.Collections.Concurrent;
using System.Diagnostics;
using Roamly.Engine;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// Does the jobs whose inputs have changed, several at a time, and puts all bundles and their catalog into the output folder.
/// </summary>
/// <param name="shelf">Where finished bundles are kept.</param>
public sealed class Workshop(Repository repository, string shelf, string output)
{
    /// <summary>Large pictures need much memory, and each is drawn on all cores anyway.</summary>
    const int AtOnce = 5;

    readonly Shelf _shelf = new(shelf);

    /// <summary>Builds all that has changed and returns how many jobs that were.</summary>
    public int Build(IReadOnlyList<Job> jobs)
    {
        var names = jobs.ToDictionary(job => job, NameOf);
        var open = jobs.Where(job => !_shelf.Has(names[job])).OrderByDescending(job => job.Weight).ToArray();
        int done = 0;
        void Do(Job job)
        {
            var watch = Stopwatch.StartNew();
            _shelf.Fill(names[job], job);
            string time = FormattableString.Invariant($"{watch.Elapsed.TotalSeconds:F1} s");
            Console.WriteLine($"content: {Interlocked.Increment(ref done)}/{open.Length} {job.Name} ({time})");
        }
        var inTurn = Partitioner.Create(open, EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(inTurn, new() { MaxDegreeOfParallelism = AtOnce }, Do);
        Deliver(jobs, names);
        if (open.Length > 0)
            _shelf.Tidy();
        return open.Length;
    }

    /// <summary>The version of the drawing package counts as an input, too.</summary>
    string NameOf(Job job) =>
        $"{job.Name}-{repository.FingerprintOf(job.Inputs)}-{typeof(SKBitmap).Assembly.GetName().Version?.ToString(3)}";

    void Deliver(IReadOnlyList<Job> jobs, Dictionary<Job, string> names)
    {
        Directory.CreateDirectory(output);
        var bundles = new List<CatalogBundle>();
        var entries = new List<CatalogEntry>();
        foreach (var job in jobs)
        foreach (string file in _shelf.Take(names[job]))
        {
            using var bundle = Bundle.Open(file);
            bundles.Add(new(bundle.Name, bundle.Hash, bundle.Size, job.Needs));
            entries.AddRange(bundle.Entries.Select(entry => new CatalogEntry(entry.Key, entry.Type, bundle.Name)));
            string delivered = Path.Combine(output, Path.GetFileName(file));
            if (HashAt(delivered) != bundle.Hash)
                Replace(delivered, unfinished => File.Copy(file, unfinished));
        }
        byte[] catalog = Catalog.Write(bundles, entries);
        var known = Catalog.Read(catalog).Bundles.Select(bundle => bundle.File).ToHashSet();
        string path = Path.Combine(output, Catalog.File);
        if (!File.Exists(path) || !File.ReadAllBytes(path).AsSpan().SequenceEqual(catalog))
            Replace(path, unfinished => File.WriteAllBytes(unfinished, catalog));
        foreach (string file in Directory.GetFiles(output, "*.bundle").Where(file => !known.Contains(Path.GetFileName(file))))
            File.Delete(file);
    }

    /// <summary>The file counts as new, however old the bundle is: only then is it copied to where programs run.</summary>
    static void Replace(string path, Action<string> write)
    {
        string unfinished = $"{path}.{Guid.NewGuid():N}";
        write(unfinished);
        File.SetLastWriteTimeUtc(unfinished, DateTime.UtcNow);
        File.Move(unfinished, path, overwrite: true);
    }

    static string? HashAt(string path)
    {
        if (!File.Exists(path))
            return null;
        try
        {
            using var bundle = Bundle.Open(path);
            return bundle.Hash;
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}

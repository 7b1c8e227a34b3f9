using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text;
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
        var names = new Dictionary<Job, string>();
        foreach (var job in jobs)
            Name(job, names);
        // Whoever needs the same picture comes one after the other, so that it is opened once.
        var open = jobs.Where(job => !_shelf.Has(names[job]))
            .OrderByDescending(job => job.Weight)
            .ThenBy(job => job.After is [var first, ..] ? names[first] : "")
            .ToArray();
        int done = 0;
        // Whoever needs a job first does it, and the others wait for it.
        var work = new Dictionary<Job, Lazy<string[]>>();
        string[] Do(Job job)
        {
            if (open.Contains(job))
            {
                foreach (var earlier in job.After)
                    earlier.Made = work[earlier].Value;
                var watch = Stopwatch.StartNew();
                _shelf.Fill(names[job], job);
                string time = FormattableString.Invariant($"{watch.Elapsed.TotalSeconds:F1} s");
                Console.WriteLine($"content: {Interlocked.Increment(ref done)}/{open.Length} {job.Name} ({time})");
            }
            return _shelf.Take(names[job]);
        }
        foreach (var job in jobs)
            work[job] = new(() => Do(job));
        var inTurn = Partitioner.Create(open, EnumerablePartitionerOptions.NoBuffering);
        // Whoever draws a place anew wants to hear of everything at once that has moved in its levels.
        var faults = new ConcurrentBag<ContentError>();
        Parallel.ForEach(
            inTurn,
            new() { MaxDegreeOfParallelism = AtOnce },
            job =>
            {
                try
                {
                    _ = work[job].Value;
                }
                catch (ContentError error)
                {
                    faults.Add(error);
                }
                catch (AggregateException errors) when (errors.InnerExceptions.All(error => error is ContentError))
                {
                    foreach (var error in errors.InnerExceptions.Cast<ContentError>())
                        faults.Add(error);
                }
            }
        );
        if (!faults.IsEmpty)
            throw new AggregateException(faults.DistinctBy(fault => fault.Message).OrderBy(fault => fault.Message));
        Deliver(jobs.ToDictionary(job => job, job => work[job].Value));
        if (open.Length > 0)
            _shelf.Tidy();
        return open.Length;
    }

    /// <summary>
    /// Finds the name under which the bundles of a job are kept. It changes with all that decides what is in them: the jobs
    /// before it and the version of the drawing package, too.
    /// </summary>
    string Name(Job job, Dictionary<Job, string> names)
    {
        if (names.TryGetValue(job, out string? name))
            return name;
        var before = job.After.Select(earlier => Name(earlier, names));
        string terms = string.Join('\n', before.Append(job.Recipe).Append(repository.FingerprintOf(job.Inputs)));
        string hash = Bundle.HashOf(Encoding.UTF8.GetBytes(terms));
        return names[job] = $"{job.Name}-{hash}-{typeof(SKBitmap).Assembly.GetName().Version?.ToString(3)}";
    }

    void Deliver(Dictionary<Job, string[]> made)
    {
        Directory.CreateDirectory(output);
        var bundles = new List<CatalogBundle>();
        var entries = new List<CatalogEntry>();
        foreach (var (job, files) in made)
        foreach (string file in files.Where(file => file.EndsWith(Shelf.Shipped)))
        {
            using var bundle = Bundle.Open(file);
            bundles.Add(new(bundle.Name, bundle.Hash, bundle.Size, job.NeedsOf(bundle.Name)));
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

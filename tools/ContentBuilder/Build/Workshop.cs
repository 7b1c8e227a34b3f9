using System.Diagnostics;
using Roamly.Engine;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// Does the jobs whose inputs have changed, several at a time, and puts all bundles and their catalog into the output folder.
/// Finished bundles are kept under the hash of their inputs, where several checkouts may share them; a folder appears there
/// whole or not at all, so that builds that run at the same time don't disturb each other.
/// </summary>
public sealed class Workshop(Repository repository, string shelf, string output)
{
    /// <summary>Large pictures need much memory, and each is drawn on all cores anyway.</summary>
    const int AtOnce = 4;

    /// <summary>Builds all that has changed and returns how many jobs that were.</summary>
    public int Build(IReadOnlyList<Job> jobs)
    {
        Directory.CreateDirectory(shelf);
        Directory.CreateDirectory(output);
        var places = jobs.ToDictionary(job => job, PlaceOf);
        var open = jobs.Where(job => !Directory.Exists(places[job])).OrderByDescending(job => job.Weight).ToArray();
        int done = 0;
        Parallel.ForEach(
            System.Collections.Concurrent.Partitioner.Create(open, loadBalance: true),
            new ParallelOptions { MaxDegreeOfParallelism = AtOnce },
            job =>
            {
                var watch = Stopwatch.StartNew();
                Do(job, places[job]);
                Console.WriteLine(
                    $"content: {Interlocked.Increment(ref done)}/{open.Length} {job.Name} ({watch.Elapsed.TotalSeconds:F1} s)"
                );
            }
        );
        Deliver(jobs, places);
        return open.Length;
    }

    string PlaceOf(Job job) =>
        Path.Combine(shelf, $"{job.Name}-{repository.FingerprintOf(job.Inputs)}-{typeof(SKBitmap).Assembly.GetName().Version}");

    static void Do(Job job, string place)
    {
        string unfinished = $"{place}.{Guid.NewGuid():N}";
        Directory.CreateDirectory(unfinished);
        foreach (var pack in job.Make())
            Bundle.Write(Path.Combine(unfinished, $"{pack.Bundle}.bundle"), pack.Files);
        try
        {
            Directory.Move(unfinished, place);
        }
        catch (IOException) when (Directory.Exists(place))
        {
            Directory.Delete(unfinished, recursive: true);
        }
    }

    void Deliver(IReadOnlyList<Job> jobs, Dictionary<Job, string> places)
    {
        var bundles = new List<CatalogBundle>();
        var entries = new List<CatalogEntry>();
        foreach (var job in jobs)
        foreach (string file in Directory.GetFiles(places[job], "*.bundle"))
        {
            using var bundle = Bundle.Open(file);
            bundles.Add(new(bundle.Name, bundle.Hash, bundle.Size, job.Needs));
            entries.AddRange(bundle.Entries.Select(entry => new CatalogEntry(entry.Key, entry.Type, bundle.Name)));
            string delivered = Path.Combine(output, Path.GetFileName(file));
            if (HashAt(delivered) != bundle.Hash)
                Replace(delivered, unfinished => File.Copy(file, unfinished));
        }
        byte[] catalog = Catalog.Write(bundles, entries);
        string path = Path.Combine(output, Catalog.File);
        if (!File.Exists(path) || !File.ReadAllBytes(path).AsSpan().SequenceEqual(catalog))
            Replace(path, unfinished => File.WriteAllBytes(unfinished, catalog));
        var known = Catalog.Read(catalog).Bundles.Select(bundle => bundle.File).ToHashSet();
        foreach (string file in Directory.GetFiles(output, "*.bundle").Where(file => !known.Contains(Path.GetFileName(file))))
            File.Delete(file);
    }

    static void Replace(string path, Action<string> write)
    {
        string unfinished = $"{path}.{Guid.NewGuid():N}";
        write(unfinished);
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

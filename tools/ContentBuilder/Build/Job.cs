using Roamly.Engine;

namespace Roamly.ContentBuilder;

/// <summary>One bundle in the making.</summary>
public sealed record Pack(string Bundle, IReadOnlyList<BundleFile> Files)
{
    /// <summary>Whether it is delivered. Others are only there for later jobs.</summary>
    public bool IsShipped { get; init; } = true;
}

/// <summary>
/// A piece of work that makes one or more bundles from its inputs, its recipe and the jobs before it, and from nothing else: it
/// is done again only when they change.
/// </summary>
public abstract class Job(string name)
{
    public string Name => name;

    /// <summary>
    /// Files and folders of the repository that decide what comes out, the code that draws it included; "!" in front leaves
    /// something out again.
    /// </summary>
    public abstract IReadOnlyList<string> Inputs { get; }

    /// <summary>What is authored for it, if that is only a part of a file.</summary>
    public virtual string Recipe => "";

    /// <summary>Jobs whose bundles it reads.</summary>
    public virtual IReadOnlyList<Job> After => [];

    /// <summary>Bundles of other jobs that hold what the files of one of its own ask for: they are fetched together.</summary>
    public virtual IReadOnlyList<string> NeedsOf(string bundle) => [];

    /// <summary>Roughly how long it takes: the longest begin first.</summary>
    public virtual int Weight => 1;

    public abstract IEnumerable<Pack> Make();

    /// <summary>Its finished bundles, as soon as it is done.</summary>
    internal IReadOnlyList<string> Made { get; set; } = [];

    /// <summary>What this job has made under a key.</summary>
    public byte[] Read(string key)
    {
        foreach (string path in Made)
        {
            using var bundle = Bundle.Open(path);
            if (bundle.Entries.Any(entry => entry.Key == key))
                return bundle.Read(key);
        }
        throw new KeyNotFoundException($"The job '{Name}' has made no '{key}'.");
    }
}

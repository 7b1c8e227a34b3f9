using Roamly.Engine;

namespace Roamly.ContentBuilder;

/// <summary>One bundle in the making.</summary>
public sealed record Pack(string Bundle, IReadOnlyList<BundleFile> Files);

/// <summary>
/// A piece of work that makes one or more bundles from its inputs and from nothing else: it is done again only when they change.
/// </summary>
public abstract class Job(string name)
{
    public string Name => name;

    /// <summary>
    /// Files and folders of the repository that decide what comes out, the code that draws it included; "!" in front leaves
    /// something out again.
    /// </summary>
    public abstract IReadOnlyList<string> Inputs { get; }

    /// <summary>Bundles that hold what the files of this one ask for.</summary>
    public virtual IReadOnlyList<string> Needs => [];

    /// <summary>Roughly how long it takes: the longest begin first.</summary>
    public virtual int Weight => 1;

    public abstract IEnumerable<Pack> Make();
}

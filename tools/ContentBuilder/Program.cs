using System.Diagnostics;
using Roamly.ContentBuilder;

var watch = Stopwatch.StartNew();
string root = Path.GetFullPath(args.ElementAtOrDefault(1) ?? ".");
var repository = new Repository(root);
string shelf = Environment.GetEnvironmentVariable("ROAMLY_CONTENT_CACHE") ?? repository.At("artifacts/content-cache");
try
{
    var jobs = new ContentPlan(repository).Jobs();
    int done = new Workshop(repository, shelf, repository.At("artifacts/content")).Build(jobs);
    if (done > 0)
        Console.WriteLine($"content: {done} of {jobs.Count} jobs done in {watch.Elapsed.TotalSeconds:F1} s");
    return 0;
}
catch (ContentError error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

using System.Diagnostics;
using Roamly.ContentBuilder;

var watch = Stopwatch.StartNew();
string root = Path.GetFullPath(args.ElementAtOrDefault(1) ?? ".");
var repository = new Repository(root);
string shelf = Environment.GetEnvironmentVariable("ROAMLY_CONTENT_CACHE") ?? repository.At("artifacts/content-cache");
try
{
    var levels = repository.Recipes("content/levels").Select(LevelRecipe.Read).ToArray();
    var sounds = repository.Recipe("content/sounds.txt");
    Job[] jobs =
    [
        .. levels.Select(level => new LevelJob(level)),
        .. sounds
            .Words("music")
            .Select(name => new MusicJob(sounds.OneOf("music", $"music_{name}", Themes.All(), piece => piece.Name))),
        new EffectsJob([
            .. sounds.Words("effects").Select(name => sounds.OneOf("effects", name, Effects.All(), effect => effect.Name)),
        ]),
        new ContentListJob(levels),
    ];
    int done = new Workshop(repository, shelf, repository.At("artifacts/content")).Build(jobs);
    if (done > 0)
        Console.WriteLine($"content: {done} of {jobs.Length} jobs done in {watch.Elapsed.TotalSeconds:F1} s");
    return 0;
}
catch (ContentError error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

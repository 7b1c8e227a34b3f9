using System.Diagnostics;
using Roamly.ContentBuilder;
using SkiaSharp;

var watch = Stopwatch.StartNew();
var repository = new Repository(Directory.GetCurrentDirectory());
string built = repository.At("artifacts/content"),
    shelf = Environment.GetEnvironmentVariable("ROAMLY_CONTENT_CACHE") ?? repository.At("artifacts/content-cache");
try
{
    switch (args.ElementAtOrDefault(0))
    {
        case "build":
            var jobs = new ContentPlan(repository).Jobs();
            int done = new Workshop(repository, shelf, built).Build(jobs);
            if (done > 0)
                Console.WriteLine($"content: {done} of {jobs.Count} jobs done in {watch.Elapsed.TotalSeconds:F1} s");
            break;
        case "level" when args.Length == 3:
            Level(new BuiltContent(built), args[1], args[2]);
            break;
        default:
            Console.WriteLine(
                """
                build               builds all content that has changed
                level NAME FOLDER   a finished level with its items, and every item from near
                """
            );
            return 2;
    }
    return 0;
}
catch (ContentError error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}

static void Level(BuiltContent content, string name, string folder)
{
    using var level = new LevelProof(content, name);
    Save(level.Picture, Path.Combine(folder, $"{name}.png"));
    using var items = level.Items();
    Save(items, Path.Combine(folder, $"{name}-items.png"));
    level.FillPoints(content);
    Save(level.Picture, Path.Combine(folder, $"{name}-points.png"));
}

static void Save(SKBitmap picture, string path)
{
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    using var file = File.Create(path);
    picture.Encode(file, SKEncodedImageFormat.Png, 100);
    Console.WriteLine(path);
}

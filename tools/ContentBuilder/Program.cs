using System.Diagnostics;
using Roamly.ContentBuilder;
using Roamly.Game.Content.Files;
using SkiaSharp;

var watch = Stopwatch.StartNew();

// Without this Skia keeps to instructions that every processor has, and the whole build takes a fifth longer.
SKGraphics.Init();
var repository = new Repository(Directory.GetCurrentDirectory());
string built = repository.At("artifacts/content"),
    shelf = Environment.GetEnvironmentVariable("ROAMLY_CONTENT_CACHE") is { Length: > 0 } shared
        ? shared
        : repository.At("artifacts/content-cache");
try
{
    switch (args.ElementAtOrDefault(0))
    {
        case "build":
            var plan = new ContentPlan(repository);
            RefuseUnfinished(plan);
            var jobs = plan.Jobs();
            int done = new Workshop(repository, shelf, built).Build(jobs);
            if (done > 0)
                Console.WriteLine(
                    $"content: {done} of {jobs.Count} jobs done in {watch.Elapsed.TotalSeconds:F1} s, "
                        + $"{Environment.CpuUsage.TotalTime.TotalSeconds:F0} s of processor time"
                );
            break;
        case "level" when args.Length == 3:
            Levels(args[1], args[2]);
            break;
        case "small" when args.Length == 3:
            Small(args[1], args[2]);
            break;
        case "poster" when args.Length == 2:
            using (var poster = Poster.Draw(new BuiltContent(built)))
                Save(poster, args[1]);
            break;
        case "places" when args.Length == 3:
            using (var places = LevelProof.HidingPlaces(new BuiltContent(built), $"pictures/{args[1]}"))
                Save(places, args[2]);
            break;
        case "pairs" when args.Length == 2:
            Pairs(args[1]);
            break;
        case "seeds" when args.Length == 3 && int.TryParse(args[2], out int count):
            Seeds(args[1], count);
            break;
        case "days" when args.Length == 2:
            Days(new BuiltContent(built), args[1]);
            break;
        case "challenges" when args.Length == 2:
            Challenges(new BuiltContent(built), args[1]);
            break;
        case "matches" when args.Length == 2:
            Matches(args[1]);
            break;
        case "sounds" when args.Length == 2:
            SoundReport.Write(new BuiltContent(built), args[1]);
            break;
        case "publish" when args.Length == 2:
            Console.WriteLine(new Publication(built, args[1]).Write());
            break;
        case "texts":
            Texts(new ContentPlan(repository).Texts);
            break;
        default:
            Console.WriteLine(
                """
                build               builds all content that has changed
                poster FILE         all levels with their items on one sheet
                level NAME FOLDER   one of them (or all) as its recipe stands: whole, every item from near, and all hiding places
                small NAME FOLDER   the same for all levels of the calendar and all challenges in one picture
                places NAME FILE    a picture without things, and the points of all its hiding places
                pairs FOLDER        all levels with differences: each pair of pictures, and every difference from near on one sheet
                seeds NAME COUNT    what a pair would differ in with so many seeds, as long as the rules allow it
                days FOLDER         all levels of the calendar, a dozen on a sheet: each part of a picture, and every item from near
                challenges FOLDER   the same for the challenges, a group on a sheet
                matches FOLDER      all sheets on which matches are played, with something on every point; each place from near; and what is searched
                sounds FOLDER       all sounds as WAV files, and what can be measured of them
                publish FOLDER      all that is built, for a web server from which players get new places
                texts               what other languages lack and show in English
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
catch (AggregateException errors) when (errors.Flatten().InnerExceptions is var all && all.All(error => error is ContentError))
{
    foreach (var error in all)
        Console.Error.WriteLine(error.Message);
    return 1;
}

// Builds these levels and nothing else, so that their author sees a change within seconds.
void Levels(string name, string folder)
{
    var plan = new ContentPlan(repository);
    var jobs = plan.Jobs();
    var levels = jobs.OfType<LevelJob>().Where(level => name == "all" || level.Name == name).ToArray();
    if (levels.Length == 0)
        throw new ContentError("content/levels", 1, $"There is no level '{name}'.");
    string proofs = repository.At("artifacts/proofs");
    new Workshop(repository, shelf, proofs).Build([
        .. jobs.OfType<CollectionJob>(),
        .. levels.SelectMany(level => level.After).Union(levels),
    ]);
    var content = new BuiltContent(proofs);
    foreach (var level in levels)
        Level(content, level.Name, folder);
    RefuseUnfinished(plan);
}

void Small(string picture, string folder)
{
    var plan = new ContentPlan(repository);
    foreach (var (last, level, complaint) in DailyRepeats.Find(plan.Daily))
        if (last.Picture.Name == picture || level.Picture.Name == picture)
            Console.WriteLine(complaint.Message);
    var jobs = plan.Jobs();
    var small =
        jobs.OfType<SmallLevelsJob>().FirstOrDefault(job => job.Picture.Name == picture)
        ?? throw new ContentError(SmallLevels.Daily, 1, $"No small level plays in a picture called '{picture}'.");
    string proofs = repository.At("artifacts/proofs/small");
    new Workshop(repository, shelf, proofs).Build([.. jobs.OfType<CollectionJob>(), .. small.After, small]);
    var content = new BuiltContent(proofs);
    SmallSheet(content, small.Levels, Path.Combine(folder, $"{picture}-small.jpg"));
    using var places = LevelProof.HidingPlaces(content, PictureJob.KeyOf(small.Picture));
    Save(places, Path.Combine(folder, $"{picture}-places.jpg"));
}

static void RefuseUnfinished(ContentPlan plan)
{
    if (plan.Unfinished.Count > 0)
        throw new AggregateException(plan.Unfinished);
}

static void Level(BuiltContent content, string name, string folder)
{
    using var level = new LevelProof(content, name);
    using var places = LevelProof.HidingPlaces(content, level.Level.Picture);
    Save(places, Path.Combine(folder, $"{name}-places.jpg"));
    Save(level.Picture, Path.Combine(folder, $"{name}.jpg"));
    using var items = level.Items();
    Save(items, Path.Combine(folder, $"{name}-items.png"));
    level.FillPoints(content);
    using var points = level.Points();
    Save(points, Path.Combine(folder, $"{name}-points.png"));
}

// Builds these levels alone, like the ones above.
void Pairs(string folder)
{
    var jobs = new ContentPlan(repository).Jobs().OfType<DifferenceJob>().ToArray();
    string proofs = repository.At("artifacts/proofs/pairs");
    new Workshop(repository, shelf, proofs).Build(jobs);
    var content = new BuiltContent(proofs);
    string[] levels = [.. jobs.Select(job => job.Name)];
    using var sheet = DifferenceProof.Sheet(content, levels);
    Save(sheet, Path.Combine(folder, "differences.jpg"));
    var told = new List<(string What, string Level)>();
    foreach (string name in levels)
    {
        using var level = new DifferenceProof(content, name);
        using var pair = level.Pair();
        Save(pair, Path.Combine(folder, $"{name}.jpg"));
        told.AddRange(level.Level.Differences.Select(difference => (difference.What, name)));
    }
    foreach (var joke in told.GroupBy(joke => joke.What, joke => joke.Level).Where(joke => joke.Count() > 2))
        Console.WriteLine($"{joke.Key}: {string.Join(' ', joke)}");
}

// What other seeds would choose for a pair: the search looks at its picture once for all of them.
void Seeds(string name, int count)
{
    var job =
        new ContentPlan(repository).Jobs().OfType<DifferenceJob>().FirstOrDefault(job => job.Name == name)
        ?? throw new ContentError($"content/differences/{name}.txt", 1, $"There is no pair called '{name}'.");
    foreach (var (seed, found) in job.Try(count))
        Console.WriteLine(
            $"{name}|{seed}|"
                + string.Join(
                    ';',
                    found.Select(one => FormattableString.Invariant($"{one.Kind}:{one.What}:{one.Difficulty:0.00}"))
                )
        );
}

static void Days(BuiltContent content, string folder)
{
    int number = 0;
    foreach (var dozen in content.Data<ContentFile>(ContentFile.Key).DailyLevels.Select(level => level.ID).Chunk(12))
        SmallSheet(content, dozen, Path.Combine(folder, $"days-{++number}.jpg"));
}

static void Challenges(BuiltContent content, string folder)
{
    foreach (var group in content.Data<ContentFile>(ContentFile.Key).ChallengeGroups)
        SmallSheet(content, [.. group.Levels.Select(level => level.ID)], Path.Combine(folder, $"{group.ID}.jpg"));
}

// Builds what matches need and nothing else.
void Matches(string folder)
{
    var jobs = new ContentPlan(repository).Jobs();
    var match = jobs.OfType<MatchJob>().Single();
    string proofs = repository.At("artifacts/proofs/matches");
    new Workshop(repository, shelf, proofs).Build([.. jobs.OfType<CollectionJob>(), .. match.After, match]);
    var matches = new MatchProof(new BuiltContent(proofs));
    foreach (var (light, sheets) in matches.Sheets())
        using (sheets)
            Save(sheets, Path.Combine(folder, $"{light}.jpg"));
    foreach (var (place, sheet, points) in matches.Places())
        using (sheet)
        using (points)
        {
            Save(sheet, Path.Combine(folder, $"{place}.jpg"));
            Save(points, Path.Combine(folder, $"{place}-points.jpg"));
        }
    using var packs = matches.Packs();
    Save(packs, Path.Combine(folder, "packs.jpg"));
}

static void SmallSheet(BuiltContent content, IReadOnlyList<string> levels, string path)
{
    using var sheet = SmallLevelSheet.Draw(content, levels);
    Save(sheet, path);
}

static void Texts(TextTables texts)
{
    foreach (var language in texts.Languages)
        List($"{language.Name}: {{0}} missing", texts.MissingIn(language));
    List("{0} that nobody asks for", texts.Unasked);

    static void List(string title, IEnumerable<string> keys) =>
        Console.WriteLine(string.Join("\n  ", keys.Prepend(string.Format(title, keys.Count()))));
}

static void Save(SKBitmap picture, string path)
{
    path = Path.GetFullPath(path);
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    using var file = File.Create(path);
    picture.Encode(file, path.EndsWith(".jpg") ? SKEncodedImageFormat.Jpeg : SKEncodedImageFormat.Png, 92);
    Console.WriteLine(path);
}

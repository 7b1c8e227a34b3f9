using Roamly.Illustration;
using Roamly.Illustration.Interface;

namespace Roamly.ContentBuilder;

/// <summary>All that is authored, read and checked; it knows the jobs that make the content.</summary>
public sealed class ContentPlan
{
    /// <summary>What the names of levels end in when they are played with everything twice, or without colours.</summary>
    const string Pairs = "_Double",
        Grey = "_BW";

    /// <summary>Under what a finished place can be played again.</summary>
    static readonly string[] Themes = ["MiddleAge", "Apocalypse"];

    /// <summary>Where the levels of events are written.</summary>
    public const string EventLevels = "content/events";

    readonly Configuration _configuration;
    readonly SoundList _sounds;
    readonly OpponentsJob _opponents;
    readonly Sources _places;
    readonly List<ContentError> _unfinished = [];

    public IReadOnlyList<PictureRecipe> Pictures { get; }

    /// <summary>The main levels in the order of the journey.</summary>
    public IReadOnlyList<LevelRecipe> Levels { get; }

    /// <summary>Levels that stand for themselves: the game asks for them by name.</summary>
    public IReadOnlyList<LevelRecipe> Alone { get; }

    /// <summary>The levels of events, which the journey never visits.</summary>
    public IReadOnlyList<LevelRecipe> Events { get; }

    /// <summary>The levels with differences in their order.</summary>
    public IReadOnlyList<DifferenceRecipe> Differences { get; }

    /// <summary>The levels of the calendar.</summary>
    public IReadOnlyList<LevelRecipe> Daily { get; }

    public IReadOnlyList<ChallengeGroup> Challenges { get; }

    /// <summary>The places on whose halves matches are played.</summary>
    public IReadOnlyList<HalfRecipe> Halves { get; }

    /// <summary>What is searched in matches.</summary>
    public IReadOnlyList<PackRecipe> Packs { get; }

    public TextTables Texts { get; }

    /// <summary>What still keeps levels out of the game; they can be drawn and looked at all the same.</summary>
    public IReadOnlyList<ContentError> Unfinished => _unfinished;

    public ContentPlan(Repository repository)
    {
        _configuration = new(File.ReadAllText(repository.At(Configuration.Path)));
        Texts = new(repository.Recipes("content/texts"));
        _sounds = new(repository.Recipe("content/sounds.txt"));
        _opponents = new(repository.Recipe(OpponentsJob.File));
        _places = new(repository, "src/Illustration/Places", "src/Illustration/Motifs");
        Pictures = PictureRecipe.ReadAll(repository.Recipe(PictureRecipe.File), repository.Recipe(PictureRecipe.RefusedFile));
        var levels = repository
            .Recipes("content/levels")
            .Select(recipe => LevelRecipe.Read(recipe, Pictures))
            .ToLookup(level => level.Photo != null);
        (Levels, Alone) = (InOrder([.. levels[true]]), [.. levels[false]]);
        Events =
        [
            .. repository.Recipes(EventLevels).Select(recipe => LevelRecipe.Read(recipe, Pictures) with { IsFixed = true }),
        ];
        Differences = [.. repository.Recipes("content/differences").Select(DifferenceRecipe.Read)];
        Daily = SmallLevels.ReadDaily(repository.Recipe(SmallLevels.Daily), Pictures);
        Challenges = ChallengeGroup.ReadAll(repository.Recipe(ChallengeGroup.File), Pictures);
        Halves = HalfRecipe.ReadAll(repository.Recipe(HalfRecipe.File), Pictures);
        Packs = PackRecipe.ReadAll(repository.Recipe(PackRecipe.File), Halves);
        foreach (var level in Levels.Concat(Alone))
            Check(level);
        foreach (var level in Events)
            CheckTexts(level);
        CheckForms();
        foreach (var level in Differences)
            Texts.Demand(level.ID, $"content/differences/{level.ID}.txt", 1);
        CheckChallenges();
        CheckJourney();
        _unfinished.AddRange(DailyRepeats.Find(Daily).Select(repeat => repeat.Complaint));
        if (_configuration.Order("daily_progression").Except(Daily.Select(level => level.ID)).FirstOrDefault() is { } unknown)
            throw _configuration.Wrong($"\"{unknown}\"", $"There is no level '{unknown}' in {SmallLevels.Daily}.");
        foreach (var kind in Collections.All.SelectMany(collection => collection.Kinds))
            Texts.Demand($"item_{kind.Name}", "src/Illustration/Items/Collections.cs", 1);
        CodeCheck.Run(repository, Texts, _sounds);
    }

    public IReadOnlyList<Job> Jobs()
    {
        LevelRecipe[] small = [.. Daily, .. Challenges.SelectMany(group => group.Levels)];
        var chosen = Levels
            .Concat([.. Alone, .. Events, .. small])
            .SelectMany(level => level.Pinned, (level, chosen) => (level.Picture, chosen.Pin))
            .ToLookup(pair => pair.Picture, pair => pair.Pin);
        var pictures = Pictures.ToDictionary(
            picture => picture,
            picture => new PictureJob(picture, _places) { Chosen = [.. chosen[picture]] }
        );
        var photos = Challenges.SelectMany(group => group.Photos).ToLookup(photo => photo.Level.Picture);
        var smallJobs = small
            .GroupBy(level => level.Picture)
            .ToDictionary(
                levels => levels.Key,
                levels => new SmallLevelsJob([.. levels], pictures[levels.Key], [.. photos[levels.Key]])
            );
        var differences = Differences.Select(level => new DifferenceJob(level, _places)).ToArray();
        return
        [
            .. pictures.Values,
            .. LevelJobs(pictures),
            .. Events.Select(level => new LevelJob(level, pictures[level.Picture])),
            .. Levels.Select(level => level.Picture).Distinct().Select(picture => new GroundJob(picture, pictures[picture])),
            .. differences,
            .. smallJobs.Values,
            .. Challenges.Select(group => new ChallengePhotosJob(
                group,
                [.. group.Photos.Select(photo => smallJobs[photo.Level.Picture])]
            )),
            .. _sounds.Jobs(),
            .. Collections.All.Select(collection => new CollectionJob(collection)),
            new MatchJob(Halves, Packs, pictures),
            new TablesJob(),
            new FlagsJob(),
            new ProfileJob(),
            new DuelJob(),
            _opponents,
            new TextsJob(Texts),
            _configuration.Job(),
            new ContentListJob(Levels, Events, differences, Daily, Challenges, pictures),
        ];
    }

    IEnumerable<LevelJob> LevelJobs(Dictionary<PictureRecipe, PictureJob> pictures)
    {
        LevelRecipe[] all = [.. Levels, .. Alone];
        var beside = all.ToLookup(level => level.Beside);
        var jobs = new Dictionary<string, LevelJob>();
        // Whoever leaves room beside another level comes after it.
        foreach (var level in all.OrderBy(level => level.Beside != null))
            jobs[level.ID] = new(
                level with
                {
                    Reserved = [.. beside[level.ID].SelectMany(other => other.Pinned.Select(chosen => chosen.Pin))],
                },
                pictures[level.Picture],
                level.Beside is { } first ? jobs[first] : null
            );
        return jobs.Values;
    }

    /// <summary>
    /// The levels as the journey comes to them, which may visit a place again in another form. It names each visit once.
    /// </summary>
    LevelRecipe[] InOrder(LevelRecipe[] levels)
    {
        var order = _configuration.Order("progression");
        if (order.GroupBy(visit => visit).FirstOrDefault(group => group.Count() > 1) is { } twice)
            throw _configuration.Wrong($"\"{twice.Key}\"", $"The journey visits '{twice.Key}' twice. Name every level once.");
        var lost = levels.Where(level => !order.Any(visit => LevelOf(visit) == level.ID)).ToArray();
        foreach (var level in lost)
            Complain(
                level,
                $"The journey never gets to this level. Add it to 'progression' in {Configuration.Path}, or take out its photo."
            );
        return [.. order.GroupBy(LevelOf).Select(Find), .. lost];

        LevelRecipe Find(IGrouping<string, string> visits) =>
            levels.FirstOrDefault(level => level.ID == visits.Key) is { } level
                ? level with
                {
                    IsGrey = visits.All(visit => visit.EndsWith(Grey)),
                }
                : throw _configuration.Wrong(
                    $"\"{visits.First()}\"",
                    $"There is no level '{visits.Key}'. Write content/levels/{visits.Key}.txt or take it out."
                );
    }

    /// <summary>The level that a place of the journey shows, in whatever form.</summary>
    static string LevelOf(string visit) =>
        visit.EndsWith(Pairs) ? visit[..^Pairs.Length]
        : visit.EndsWith(Grey) ? visit[..^Grey.Length]
        : visit;

    /// <summary>
    /// Every place brings its own things, and is harder than the one before. Grey pictures have no colours to measure that by.
    /// </summary>
    void CheckJourney()
    {
        const float step = .039f;
        var levels = Levels.Where(level => !level.IsGrey).ToArray();
        for (int i = 1; i < levels.Length; i++)
        {
            var (before, level) = (levels[i - 1], levels[i]);
            if (level.Difficulty < before.Difficulty + step)
                Complain(
                    level,
                    FormattableString.Invariant(
                        $"{before.ID} comes before this level and has a difficulty of {before.Difficulty}. Make this one harder by .04."
                    )
                );
            foreach (var earlier in levels.Take(i))
            foreach (var kind in level.Kinds.Intersect(earlier.Kinds))
                Complain(
                    level,
                    $"'{kind.Name}' is hidden in {earlier.ID} already. No kind comes twice on the journey: exchange one of them."
                );
        }
    }

    /// <summary>A place has another form if there is a level for it and the configuration says so.</summary>
    void CheckForms()
    {
        string[] offered = _configuration.Order("event_progression"),
            journey = _configuration.Order("progression");
        if (offered.Except(Events.Select(level => level.Form)).FirstOrDefault() is { } unknown)
            throw _configuration.Wrong($"\"{unknown}\"", $"No level in {EventLevels} has the line 'form: {unknown}'.");
        foreach (var level in Events.Where(level => level.Form != null))
            if (!Themes.Any(theme => journey.Any(place => level.Form == theme + place)))
                Complain(level, $"'form' is a theme ({string.Join(" or ", Themes)}) and right behind it a place of the journey.");
            else if (!offered.Contains(level.Form))
                Complain(
                    level,
                    $"Nobody can play this level. Add '{level.Form}' to 'event_progression' in {Configuration.Path}."
                );
    }

    void Check(LevelRecipe level)
    {
        ContentError Wrong(string sentence) => new(level.File, 1, sentence);
        // Pairs are dealt from a collection, all else shows the level's own things.
        var order = _configuration.Order("progression");
        int place = Array.FindIndex(order, visit => LevelOf(visit) == level.ID && !visit.EndsWith(Pairs));
        var (kinds, each) = _configuration.PackAt(place);
        if (place >= 0 && (level.Kinds.Count != kinds || level.Each != each))
            Complain(
                level,
                $"This level has {level.Kinds.Count} kinds, {level.Each} of each; 'pack_limit' in {Configuration.Path} lets the player "
                    + $"find {kinds} kinds, {each} of each. Make them agree."
            );
        if (LevelOf(level.ID) != level.ID)
            throw Wrong($"No level may end in {Pairs} or {Grey}: these are the names of its copies in other modes.");
        if (
            level.Beside is { } other
            && !Levels.Any(one => one.ID == other && one.Picture == level.Picture && one.Beside == null)
        )
            throw Wrong($"'beside' names a level of the same picture that was made for itself; '{other}' is none.");
        CheckTexts(level);
    }

    /// <summary>Level, country and things have their names, and the country its flag.</summary>
    void CheckTexts(LevelRecipe level)
    {
        if (!Flag.Countries.Contains(level.ID[..2]))
            Complain(
                level,
                $"A level's name begins with the code of its country, but '{level.ID[..2]}' has no flag. "
                    + $"There are {string.Join(", ", Flag.Countries)}."
            );
        string[] names = [level.ID, $"county_{level.ID[..2]}", .. level.Kinds.Select(kind => $"item_{kind.Name}")];
        foreach (string key in names)
            if (Texts.Ask(key, level.File, 1) is { } complaint)
                _unfinished.Add(complaint);
    }

    void Complain(LevelRecipe level, string sentence) => _unfinished.Add(new(level.File, 1, sentence));

    /// <summary>Whatever the configuration offers must be there, and everything has its texts.</summary>
    void CheckChallenges()
    {
        var known = Challenges.SelectMany(group => group.Levels.Select(level => level.ID).Prepend(group.ID));
        if (_configuration.Challenges.Except(known).FirstOrDefault() is { } unknown)
            throw _configuration.Wrong($"\"{unknown}\"", $"There is no '{unknown}' in {ChallengeGroup.File}.");
        foreach (var group in Challenges)
            Texts.Demand(group.Title, ChallengeGroup.File, group.Levels[0].Line);
        foreach (var level in Challenges.SelectMany(group => group.Levels))
        foreach (var kind in level.Kinds)
            Texts.Demand($"item_{kind.Name}", level.File, level.Line);
    }
}

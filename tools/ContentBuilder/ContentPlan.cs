using Roamly.Illustration;
using Roamly.Illustration.Interface;

namespace Roamly.ContentBuilder;

/// <summary>All that is authored, read and checked; it knows the jobs that make the content.</summary>
public sealed class ContentPlan
{
    readonly Configuration _configuration;
    readonly SoundList _sounds;
    readonly Sources _places;

    public IReadOnlyList<PictureRecipe> Pictures { get; }

    /// <summary>The main levels in the order of the journey.</summary>
    public IReadOnlyList<LevelRecipe> Levels { get; }

    /// <summary>The levels with differences in their order.</summary>
    public IReadOnlyList<DifferenceRecipe> Differences { get; }

    public TextTables Texts { get; }

    public ContentPlan(Repository repository)
    {
        _configuration = new(File.ReadAllText(repository.At(Configuration.Path)));
        Texts = new(repository.Recipes("content/texts"));
        _sounds = new(repository.Recipe("content/sounds.txt"));
        _places = new(repository, "src/Illustration/Places", "src/Illustration/Motifs");
        Pictures = PictureRecipe.ReadAll(repository.Recipe(PictureRecipe.File));
        Levels = InOrder([.. repository.Recipes("content/levels").Select(recipe => LevelRecipe.Read(recipe, Pictures))]);
        Differences = [.. repository.Recipes("content/differences").Select(DifferenceRecipe.Read)];
        foreach (var level in Levels)
            Check(level);
        foreach (var kind in Collections.All.SelectMany(collection => collection.Kinds))
            Texts.Demand($"item_{kind.Name}", "src/Illustration/Items/Collections.cs", 1);
        CodeCheck.Run(repository, Texts, _sounds);
    }

    public IReadOnlyList<Job> Jobs()
    {
        var pictures = Pictures.ToDictionary(picture => picture, picture => new PictureJob(picture, _places));
        return
        [
            .. pictures.Values,
            .. Levels.Select(level => new LevelJob(level, pictures[level.Picture])),
            .. Differences.Select(level => new DifferenceJob(level, _places)),
            .. _sounds.Jobs(),
            .. Collections.All.Select(collection => new CollectionJob(collection)),
            new FlagsJob(),
            new ProfileJob(),
            new TextsJob(Texts),
            _configuration.Job(),
            new ContentListJob(Levels, Differences),
        ];
    }

    /// <summary>The levels as the configuration orders them; it must name each of them once.</summary>
    LevelRecipe[] InOrder(LevelRecipe[] levels)
    {
        var order = _configuration.Order("progression");
        if (order.GroupBy(id => id).FirstOrDefault(group => group.Count() > 1) is { } twice)
            throw _configuration.Wrong($"\"{twice.Key}\"", $"The journey visits '{twice.Key}' twice. Name every level once.");
        if (levels.FirstOrDefault(level => !order.Contains(level.ID)) is { } lost)
            throw new ContentError(
                lost.File,
                1,
                $"The journey never gets to this level. Add it to 'progression' in {Configuration.Path}."
            );
        return
        [
            .. order.Select(id =>
                levels.FirstOrDefault(level => level.ID == id)
                ?? throw _configuration.Wrong(
                    $"\"{id}\"",
                    $"There is no level '{id}'. Write content/levels/{id}.txt or take it out."
                )
            ),
        ];
    }

    void Check(LevelRecipe level)
    {
        ContentError Wrong(string sentence) => new(level.File, 1, sentence);
        var (kinds, each) = _configuration.PackAt(Levels.ToList().IndexOf(level));
        if (level.Kinds.Count != kinds || level.Each != each)
            throw Wrong(
                $"This level has {level.Kinds.Count} kinds, {level.Each} of each; 'pack_limit' in {Configuration.Path} lets the player "
                    + $"find {kinds} kinds, {each} of each. Make them agree."
            );
        if (!Flag.Countries.Contains(level.ID[..2]))
            throw Wrong($"A level's name begins with the code of its country, but '{level.ID[..2]}' has no flag.");
        if (level.ID.EndsWith("_Double") || level.ID.EndsWith("_BW"))
            throw Wrong("No level may end in _Double or _BW: these are the names of its copies in other modes.");
        Texts.Demand(level.ID, level.File, 1);
        Texts.Demand($"county_{level.ID[..2]}", level.File, 1);
        foreach (var kind in level.Kinds)
            Texts.Demand($"item_{kind.Name}", level.File, 1);
    }
}

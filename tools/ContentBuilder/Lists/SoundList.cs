using Roamly.ContentBuilder.Synth;

namespace Roamly.ContentBuilder;

/// <summary>Which of all effects and themes the game ships.</summary>
public sealed class SoundList
{
    readonly Recipe _recipe;
    readonly Effect[] _effects;
    readonly Piece[] _music;

    public SoundList(Recipe recipe)
    {
        _recipe = recipe;
        _effects =
        [
            .. recipe.Words("effects").Select(name => recipe.OneOf("effects", name, Effects.All(), effect => effect.Name)),
        ];
        _music = [.. recipe.Words("music").Select(name => recipe.OneOf("music", name, Themes.All(), MusicJob.NameOf))];
        recipe.Done();
    }

    public IEnumerable<Job> Jobs() => [.. _music.Select(piece => new MusicJob(piece)), new EffectsJob(_effects)];

    /// <summary>Asks for the sound that something plays; the complaint names the place that plays it.</summary>
    public void Demand(string key, string file, int line)
    {
        string[] shipped =
        [
            .. _effects.Select(effect => $"sounds/{effect.Name}"),
            .. _music.Select(piece => $"music/{MusicJob.NameOf(piece)}"),
        ];
        if (!shipped.Contains(key))
            throw new ContentError(
                file,
                line,
                $"The game ships no '{key}'. If it is written, add it to {_recipe.File}; if not, write it in tools/ContentBuilder/Sounds."
            );
    }
}

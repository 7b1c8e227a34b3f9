using Roamly.ContentBuilder.Synth;

namespace Roamly.ContentBuilder;

/// <summary>All effects, in one bundle: they are small, and any of them may be needed at any time.</summary>
sealed class EffectsJob(IReadOnlyList<Effect> effects) : Job("sounds")
{
    public override IReadOnlyList<string> Inputs => MusicJob.Sources;
    public override int Weight => 20;

    public override IEnumerable<Pack> Make() =>
        [
            new(
                "sounds",
                [
                    .. effects
                        .AsParallel()
                        .AsOrdered()
                        .Select(effect => new Engine.BundleFile($"sounds/{effect.Name}", "Sound", SoundFiles.Effect(effect))),
                ]
            ),
        ];
}

/// <summary>A piece of music, in a bundle of its own.</summary>
sealed class MusicJob(Piece piece) : Job(piece.Name)
{
    public static readonly string[] Sources =
    [
        "tools/ContentBuilder/Sounds",
        "src/Engine/Audio/OggOpus.cs",
        "content/sounds.txt",
    ];

    /// <summary>As the game knows it.</summary>
    public static string NameOf(Piece piece) => piece.Name["music_".Length..];

    public override IReadOnlyList<string> Inputs => Sources;
    public override int Weight => 110;

    public override IEnumerable<Pack> Make() =>
        [new(piece.Name, [new($"music/{NameOf(piece)}", "Sound", SoundFiles.Music(piece))])];
}

namespace Roamly.ContentBuilder.Synth;

/// <summary>One musician: an instrument, its place in the mix and the way it plays.</summary>
sealed record Part(
    string Name,
    Instrument Instrument,
    double Level,
    double Pan,
    double Send,
    Func<Passage, IEnumerable<ScoreNote>> Player,
    double Loose = 0.006
)
{
    /// <summary>How far the pitches of this part are spread around its place; each pitch keeps its own.</summary>
    public double Width { get; init; } = Instrument is DrumInstrument || Instrument.Name == "double bass" ? 0 : 0.3;
}

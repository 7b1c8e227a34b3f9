using Roamly.ContentBuilder.Synth;

namespace Roamly.ContentBuilder.Tests;

public sealed class InstrumentTests
{
    /// <summary>Every pitch that the music uses, on the instrument that plays it.</summary>
    [Fact]
    public void Every_instrument_is_in_tune_wherever_it_plays()
    {
        var used =
            from piece in Themes.All()
            from part in piece.Compose(out _)
            where part.Key.Instrument is not DrumInstrument
            from note in part.Value
            select (part.Key.Instrument, note.Midi);
        var off = used.Distinct()
            .AsParallel()
            .Select(note =>
                (note.Instrument.Name, note.Midi, Cents: CentsOff(note.Instrument, note.Midi), Meant: Meant(note.Instrument))
            )
            .Where(note => Math.Abs(note.Cents) > 5 + note.Meant);
        Assert.Empty(off);
    }

    static double CentsOff(Instrument instrument, int midi)
    {
        double wanted = Pitch.Hz(midi);
        return Measure.Cents(Measure.PitchNear(instrument.Play(wanted, .7, .7, Rng.For("tuning")), wanted), wanted);
    }

    /// <summary>Some instruments have several voices that are a little apart; the strongest of them is measured.</summary>
    static double Meant(Instrument instrument) =>
        instrument is WindInstrument { DetuneCents: { Length: > 1 } voices } ? voices.Max(Math.Abs) : 0;
}

using Roamly.ContentBuilder.Synth;
using Roamly.Engine;

namespace Roamly.ContentBuilder;

/// <summary>
/// Stores finished sounds as loud as they sit right beside each other, so that the game plays all of them at full volume. What
/// would be heard as a fault stops the build: a peak that clips, an end that clicks, a loop whose join sticks out.
/// </summary>
static class SoundFiles
{
    const double MusicLoudness = -24,
        Peak = -3,
        Click = 1.5;

    public static byte[] Effect(Effect effect)
    {
        var wave = effect.Render();
        Demand(wave.Seconds is >= .05 and <= 2.5, effect.Name, $"lasts {wave.Seconds:0.00} s, not .05 to 2.5");
        double ends = new[] { wave.Left[0], wave.Right[0], wave.Left[^1], wave.Right[^1] }.Max(Math.Abs);
        Demand(ends <= .002, effect.Name, $"does not begin and end in silence but at {ends:0.0000}");
        return Encode(effect.Name, wave, Math.Min(0, effect.PlayAt - Measure.Loudest(wave)), loop: false);
    }

    public static byte[] Music(Piece piece)
    {
        var wave = piece.Render(out _);
        Mixer.Master(wave, MusicLoudness + 3, Peak);
        byte[] file = Encode(piece.Name, wave, -3, loop: true);
        var back = OggOpus.Decode(file, loop: true);
        for (int channel = 0; channel < 2; channel++)
        {
            double join = Measure.Join([.. Enumerable.Range(0, back.Length / 2).Select(i => back[i * 2 + channel])]);
            Demand(join <= Click, piece.Name, $"has a join that sticks out {join:0.0} times");
        }
        return file;
    }

    static byte[] Encode(string name, Wave wave, double gain, bool loop)
    {
        double peak = Db.FromGain(wave.Peak());
        Demand(peak <= Peak + .05, name, $"has a peak of {peak:0.0} dB, more than {Peak}");
        wave.Gain(Db.ToGain(gain));
        return OggOpus.Encode(Resampler.To48(wave, loop), loop, loop ? 64000 : 96000);
    }

    static void Demand(bool fine, string name, FormattableString otherwise)
    {
        if (!fine)
            throw new InvalidDataException(
                FormattableString.Invariant($"The sound '{name}' ") + FormattableString.Invariant(otherwise) + "."
            );
    }
}

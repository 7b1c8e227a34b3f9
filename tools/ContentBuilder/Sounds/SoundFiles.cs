using Roamly.ContentBuilder.Synth;
using Roamly.Engine;

namespace Roamly.ContentBuilder;

/// <summary>
/// Stores finished sounds as loud as they sit right beside each other, so that the game plays all of them at full volume. What
/// would be heard as a fault stops the build: a peak that clips, an end that clicks, a loop whose join sticks out.
/// </summary>
static class SoundFiles
{
    /// <summary>Music is finished a little louder than it is played: the limiter works best there.</summary>
    const double MusicLoudness = -21,
        MusicGain = -3,
        Peak = -3;

    const string EffectsFile = "tools/ContentBuilder/Sounds/Effects.cs",
        ThemesFile = "tools/ContentBuilder/Sounds/Themes.cs";

    public static byte[] Effect(Effect effect)
    {
        var wave = effect.Render();
        Demand(wave.Seconds is >= .05 and <= 2.5, EffectsFile, $"'{effect.Name}' lasts {wave.Seconds:0.00} s, not .05 to 2.5.");
        double ends = new[] { wave.Left[0], wave.Right[0], wave.Left[^1], wave.Right[^1] }.Max(Math.Abs);
        Demand(ends <= .002, EffectsFile, $"'{effect.Name}' begins or ends at {ends:0.0000} and clicks. Let it fade.");
        DemandRoom(wave, EffectsFile, effect.Name);
        wave.Gain(Db.ToGain(Math.Min(0, effect.PlayAt - Measure.Loudest(wave))));
        return OggOpus.Encode(wave.Interleaved(), loop: false, bitrate: 96000);
    }

    public static byte[] Music(Piece piece)
    {
        var wave = piece.Render();
        Mixer.Master(wave, MusicLoudness, Peak);
        DemandRoom(wave, ThemesFile, piece.Name);
        wave.Gain(Db.ToGain(MusicGain));
        byte[] file = OggOpus.Encode(wave.Interleaved(), loop: true, bitrate: 64000);
        var seam = Seam(file);
        double join = Math.Max(Measure.Join(seam.Left), Measure.Join(seam.Right));
        Demand(
            join <= 1.5,
            ThemesFile,
            $"'{piece.Name}' clicks where its end meets its start: the join sticks out {join:0.0} times."
        );
        return file;
    }

    /// <summary>A loop's first and last tenth of a second, as they are heard when it goes round.</summary>
    static Wave Seam(byte[] file)
    {
        var loop = new OpusLoop(file);
        var part = new float[Rate.Hz / 5];
        for (int left = loop.Length - part.Length / 2; left > 0; left -= part.Length / 2)
            loop.Read(part.AsSpan(0, Math.Min(left * 2, part.Length)));
        var end = new float[part.Length];
        loop.Read(end);
        loop.Read(part);
        return Wave.From([.. part, .. end]);
    }

    static void DemandRoom(Wave wave, string file, string name)
    {
        double peak = Db.FromGain(wave.Peak());
        Demand(peak <= Peak + .05, file, $"'{name}' has a peak of {peak:0.0} dB; it must stay under {Peak}.");
    }

    static void Demand(bool fine, string file, FormattableString otherwise)
    {
        if (!fine)
            throw new ContentError(file, 1, FormattableString.Invariant(otherwise));
    }
}

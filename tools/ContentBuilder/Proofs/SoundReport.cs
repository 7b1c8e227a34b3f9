using System.Globalization;
using Roamly.ContentBuilder.Synth;
using Roamly.Engine;

namespace Roamly.ContentBuilder;

/// <summary>All finished sounds as WAV files to listen to, and what can be measured of them.</summary>
static class SoundReport
{
    public static void Write(BuiltContent content, string folder)
    {
        Directory.CreateDirectory(folder);
        Console.WriteLine("| sound | seconds | peak dB | loudness LUFS | 2 to 5 kHz dB | over 5 kHz dB | kB |");
        Console.WriteLine("|---|---|---|---|---|---|---|");
        foreach (string key in content.KeysOf("Sound"))
        {
            byte[] file = content.Bytes(key);
            bool music = key.StartsWith("music/");
            var wave = Wave.From(OggOpus.Decode(file, music));
            wave.Save(Path.Combine(folder, $"{key.Replace('/', '_')}.wav"));
            var bands = Measure.Bands(wave, 20, 2000, 5000, 20000);
            double loudness = music ? Measure.Loudness(wave) : Measure.Loudest(wave);
            Console.WriteLine(
                string.Create(
                    CultureInfo.InvariantCulture,
                    $"| {key} | {wave.Seconds:0.00} | {Db.FromGain(wave.Peak()):0.0} | {loudness:0.0} | {bands[1]:0} | {bands[2]:0} | {file.Length / 1000} |"
                )
            );
        }
    }
}

using Roamly.Engine;

namespace Roamly.ContentBuilder.Tests;

public sealed class OpusTests
{
    const int Length = OggOpus.Rate / 2;

    /// <summary>Half a second of 220 Hz: 110 whole waves, so that it loops without a join.</summary>
    static readonly float[] Tone =
    [
        .. Enumerable.Range(0, Length * 2).Select(i => .5f * MathF.Sin(i / 2 * MathF.Tau * 220 / OggOpus.Rate)),
    ];

    [Fact]
    public void A_loop_goes_round_in_time_and_without_a_click()
    {
        var loop = new OpusLoop(OggOpus.Encode(Tone, loop: true, 96000));
        Assert.Equal(Length, loop.Length);
        var played = new float[Tone.Length * 3];
        for (int at = 0; at < played.Length; at += 2 * 1000)
            loop.Read(played.AsSpan(at, Math.Min(2 * 1000, played.Length - at)));
        double worst = Enumerable.Range(0, played.Length).Max(i => Math.Abs(played[i] - Tone[i % Tone.Length]));
        Assert.InRange(worst, 0, .03);
    }

    [Fact]
    public void An_effect_comes_back_as_long_as_it_was()
    {
        var back = OggOpus.Decode(OggOpus.Encode(Tone, loop: false, 96000));
        Assert.Equal(Tone.Length, back.Length);
        Assert.InRange(Enumerable.Range(2000, 10000).Max(i => Math.Abs(back[i] - Tone[i])), 0, .03);
    }

    [Fact]
    public void A_damaged_file_is_refused_and_nothing_worse()
    {
        byte[] file = OggOpus.Encode(Tone, loop: false, 32000);
        for (int length = 0; length < file.Length; length += 7)
            Assert.Throws<InvalidDataException>(() => new OpusLoop(file[..length]));
        file[28] ^= 1;
        Assert.Throws<InvalidDataException>(() => new OpusLoop(file));
    }
}

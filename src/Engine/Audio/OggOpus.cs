using System.Buffers.Binary;
using Concentus;
using Concentus.Enums;

namespace Roamly.Engine;

/// <summary>
/// Ordinary .opus files (RFC 7845), written and read with Concentus alone. Samples are 48 kHz stereo, interleaved.
/// </summary>
public static class OggOpus
{
    public const int Rate = 48000;

    /// <summary>Samples per channel in a packet, and those over which the end of a loop is blended into its start.</summary>
    internal const int Frame = 960,
        Blend = 480;

    const int LoopLead = 3840,
        FirstPage = 2,
        LastPage = 4,
        PacketsPerPage = 50;

    /// <summary>The same bytes and samples on every machine, whatever is installed there.</summary>
    static OggOpus() => OpusCodecFactory.AttemptToUseNativeLibrary = false;

    /// <summary>
    /// Encodes a sound. A loop is encoded with 80 ms of its own end before its start and some of its start behind its end,
    /// so that a decoder has settled at the start and has something to blend from at the end. The file's pre-skip and
    /// length hide both from other players.
    /// </summary>
    public static byte[] Encode(ReadOnlySpan<float> samples, bool loop, int bitrate)
    {
        var encoder = OpusCodecFactory.CreateEncoder(Rate, 2, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = bitrate;
        encoder.UseVBR = true;
        encoder.Complexity = 10;
        encoder.SignalType = OpusSignal.OPUS_SIGNAL_MUSIC;
        int length = samples.Length / 2,
            lead = loop ? LoopLead : 0,
            preSkip = lead + encoder.Lookahead,
            frames = (preSkip + length + (loop ? Blend : 0) + Frame - 1) / Frame,
            number = 0;

        var file = new MemoryStream();
        WritePage(file, [Head(preSkip)], 0, FirstPage, number++);
        WritePage(
            file,
            [
                [.. "OpusTags"u8, 9, 0, 0, 0, .. "Concentus"u8, 0, 0, 0, 0],
            ],
            0,
            0,
            number++
        );
        var page = new List<byte[]>();
        float[] input = new float[Frame * 2];
        byte[] output = new byte[4000];
        for (int frame = 0; frame < frames; frame++)
        {
            Cut(samples, frame * Frame - lead, loop, input);
            page.Add(output[..encoder.Encode(input, Frame, output, output.Length)]);
            bool last = frame == frames - 1;
            if (page.Count < PacketsPerPage && !last)
                continue;
            WritePage(file, page, last ? preSkip + length : (frame + 1L) * Frame, last ? LastPage : 0, number++);
            page.Clear();
        }
        return file.ToArray();
    }

    /// <summary>Decodes a whole sound. A loop can then be repeated as it is.</summary>
    public static float[] Decode(byte[] file, bool loop = false)
    {
        var reader = new OpusLoop(file);
        var samples = new float[reader.Length * 2];
        reader.Read(samples);
        if (loop)
            reader.Read(samples.AsSpan(0, Blend * 2));
        return samples;
    }

    /// <summary>One frame from this sample on: a loop goes round, around any other sound is silence.</summary>
    static void Cut(ReadOnlySpan<float> samples, int from, bool loop, float[] frame)
    {
        int length = samples.Length / 2;
        for (int i = 0; i < Frame; i++)
        {
            int at = loop ? ((from + i) % length + length) % length : from + i;
            bool inside = at >= 0 && at < length;
            frame[i * 2] = inside ? samples[at * 2] : 0;
            frame[i * 2 + 1] = inside ? samples[at * 2 + 1] : 0;
        }
    }

    /// <summary>Version 1, two channels, the samples to skip, the rate of the original, no gain, usual channel order.</summary>
    static byte[] Head(int preSkip)
    {
        byte[] head = [.. "OpusHead"u8, 1, 2, 0, 0, 0, 0, 0, 0, 0, 0, 0];
        BinaryPrimitives.WriteUInt16LittleEndian(head.AsSpan(10), (ushort)preSkip);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(12), Rate);
        return head;
    }

    /// <param name="samples">How many samples have ended with this page.</param>
    static void WritePage(Stream file, List<byte[]> packets, long samples, int flags, int number)
    {
        var lengths = new List<byte>();
        foreach (var packet in packets)
        {
            lengths.AddRange(Enumerable.Repeat((byte)255, packet.Length / 255));
            lengths.Add((byte)(packet.Length % 255));
        }
        if (lengths.Count > 255)
            throw new InvalidOperationException("Too much for one page.");
        byte[] head = new byte[27];
        "OggS"u8.CopyTo(head);
        head[5] = (byte)flags;
        BinaryPrimitives.WriteInt64LittleEndian(head.AsSpan(6), samples);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(14), 1);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(18), number);
        head[26] = (byte)lengths.Count;
        byte[] page = [.. head, .. lengths, .. packets.SelectMany(packet => packet)];
        BinaryPrimitives.WriteUInt32LittleEndian(page.AsSpan(22), Checksum(page));
        file.Write(page);
    }

    static uint Checksum(byte[] page)
    {
        uint sum = 0;
        foreach (byte value in page)
        {
            sum ^= (uint)value << 24;
            for (int i = 0; i < 8; i++)
                sum = (sum & 0x80000000) != 0 ? (sum << 1) ^ 0x04C11DB7 : sum << 1;
        }
        return sum;
    }
}

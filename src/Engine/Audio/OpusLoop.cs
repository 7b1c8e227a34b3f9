using System.Buffers.Binary;
using Concentus;

namespace Roamly.Engine;

/// <summary>
/// Decodes a sound while it plays and goes round at its end without a gap or a click: 10 ms of what follows the end are
/// blended into the start, since a lossy codec never returns the same samples twice. Holds one frame, not the whole music.
/// </summary>
public sealed class OpusLoop
{
    readonly byte[] _file;
    readonly List<(int Start, int Length)> _packets = [];
    readonly IOpusDecoder _decoder;
    readonly float[] _frame = new float[OggOpus.Frame * 2],
        _after = new float[OggOpus.Blend * 2];
    readonly int _preSkip;
    int _packet,
        _skip,
        _ready,
        _used;
    bool _again;

    /// <summary>Reads where the packets lie; an <see cref="InvalidDataException"/> says why a file is no sound.</summary>
    public OpusLoop(byte[] file)
    {
        OpusCodecFactory.AttemptToUseNativeLibrary = false;
        _file = file;
        long end = 0;
        for (int page = 0; page < file.Length; )
            (page, end) = ReadPage(page);
        if (_packets.Count < 3 || _packets[0].Length < 19 || !file.AsSpan(_packets[0].Start).StartsWith("OpusHead"u8))
            throw new InvalidDataException("This is no Opus file.");
        _preSkip = BinaryPrimitives.ReadUInt16LittleEndian(file.AsSpan(_packets[0].Start + 10));
        _packets.RemoveRange(0, 2);
        if (end <= _preSkip || end > (long)_packets.Count * OggOpus.Frame)
            throw new InvalidDataException("The sound's length is wrong.");
        Length = (int)end - _preSkip;
        _decoder = OpusCodecFactory.CreateDecoder(OggOpus.Rate, 2);
        Restart();
    }

    /// <summary>Lists the packets of a page; returns where the next begins, and how many samples have ended with it.</summary>
    (int Next, long End) ReadPage(int page)
    {
        const int head = 27;
        if (page + head > _file.Length || !_file.AsSpan(page, 4).SequenceEqual("OggS"u8))
            throw new InvalidDataException("This is no Ogg file, or a damaged one.");
        int segments = _file[page + head - 1],
            at = page + head + segments,
            length = 0;
        for (int i = 0; i < segments && at + length <= _file.Length; i++)
        {
            int segment = _file[Math.Min(page + head + i, _file.Length - 1)];
            length += segment;
            if (segment == 255)
                continue;
            _packets.Add((at, length));
            at += length;
            length = 0;
        }
        return at <= _file.Length
            ? (at, BinaryPrimitives.ReadInt64LittleEndian(_file.AsSpan(page + 6)))
            : throw new InvalidDataException("The sound's file ends too early.");
    }

    /// <summary>The sound's length in samples per channel.</summary>
    public int Length { get; }

    public int Position { get; private set; }

    /// <summary>Back to the start, as if it had not played.</summary>
    public void Restart()
    {
        _decoder.ResetState();
        _packet = 0;
        _skip = _preSkip;
        _ready = _used = 0;
        Position = 0;
        _again = false;
    }

    /// <summary>Fills the whole span with interleaved stereo, going round as often as needed.</summary>
    public void Read(Span<float> to)
    {
        while (to.Length > 0)
        {
            if (Position == Length)
            {
                int kept = Decode(_after);
                _after.AsSpan(kept * 2).Clear();
                Restart();
                _again = kept == OggOpus.Blend;
            }
            int count = Decode(to[..(Math.Min(to.Length / 2, Length - Position) * 2)]);
            if (count == 0)
                throw new InvalidDataException("The sound ends too early.");
            for (int i = Position; _again && i < Math.Min(Position + count, OggOpus.Blend); i++)
            for (int c = 0; c < 2; c++)
            {
                ref float sample = ref to[(i - Position) * 2 + c];
                sample = _after[i * 2 + c] + (sample - _after[i * 2 + c]) * i / OggOpus.Blend;
            }
            Position += count;
            to = to[(count * 2)..];
        }
    }

    /// <summary>Decodes on from where the last call ended; returns fewer samples only behind the last packet.</summary>
    int Decode(Span<float> to)
    {
        int done = 0,
            wanted = to.Length / 2;
        while (done < wanted)
        {
            if (_used == _ready)
            {
                if (_packet == _packets.Count)
                    break;
                var (start, length) = _packets[_packet++];
                _ready = _decoder.Decode(_file.AsSpan(start, length), _frame, OggOpus.Frame, false);
                _used = Math.Min(_skip, _ready);
                _skip -= _used;
                continue;
            }
            int count = Math.Min(_ready - _used, wanted - done);
            _frame.AsSpan(_used * 2, count * 2).CopyTo(to[(done * 2)..]);
            _used += count;
            done += count;
        }
        return done;
    }
}

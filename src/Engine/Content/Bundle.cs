using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text.Json;
using Microsoft.Win32.SafeHandles;

namespace Roamly.Engine;

/// <summary>A file to pack: its content key, which kind of thing it is, and its bytes.</summary>
public readonly record struct BundleFile(string Key, string Type, byte[] Bytes);

/// <summary>
/// One file in a bundle: where its bytes lie, counted from the end of the index, and the hash that they must have.
/// </summary>
public sealed record BundleEntry(string Key, string Type, long Offset, int Size, string Hash);

/// <summary>
/// Files packed into one. The index stands in front, so that any file can be read alone, from any thread; the bundle's hash is
/// that of its index, which holds the hashes of all files. Whatever is read has been checked.
/// </summary>
public sealed class Bundle : IDisposable
{
    const int MaxIndex = 16 << 20;
    static readonly byte[] Mark = "RoamlyB1"u8.ToArray();

    readonly SafeFileHandle _file;
    readonly long _data;
    readonly Dictionary<string, BundleEntry> _entries;

    /// <summary>The file's name without its ending.</summary>
    public string Name { get; }

    /// <summary>32 hexadecimal digits that change with any byte of the content.</summary>
    public string Hash { get; }

    public long Size { get; }

    public IReadOnlyCollection<BundleEntry> Entries => _entries.Values;

    Bundle(string path, string? expected)
    {
        Name = Path.GetFileNameWithoutExtension(path);
        _file = File.OpenHandle(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
        try
        {
            Size = RandomAccess.GetLength(_file);
            var head = Read(0, Mark.Length + sizeof(int), "its head");
            if (!head.AsSpan(0, Mark.Length).SequenceEqual(Mark))
                throw Damaged("it does not begin like a bundle");
            int length = BinaryPrimitives.ReadInt32LittleEndian(head.AsSpan(Mark.Length));
            if (length is <= 0 or > MaxIndex)
                throw Damaged($"its index cannot be {length} bytes long");
            var index = Read(head.Length, length, "its index");
            Hash = HashOf(index);
            if (expected != null && Hash != expected)
                throw Damaged($"its hash is {Hash}, the catalog says {expected}");
            _data = head.Length + length;
            _entries = ReadIndex(index);
        }
        catch
        {
            _file.Dispose();
            throw;
        }
    }

    /// <summary>Opens a bundle and reads its index; with a hash, only if it has this one.</summary>
    public static Bundle Open(string path, string? hash = null) => new(path, hash);

    /// <summary>The bytes of one file.</summary>
    public byte[] Read(string key)
    {
        var entry =
            _entries.GetValueOrDefault(key)
            ?? throw new KeyNotFoundException($"Bundle '{Name}' holds no '{key}', only {string.Join(", ", _entries.Keys)}.");
        var bytes = Read(_data + entry.Offset, entry.Size, $"'{key}'");
        return HashOf(bytes) == entry.Hash ? bytes : throw Damaged($"'{key}' is not what was packed");
    }

    /// <summary>Reads everything once, to know that all of it can be read.</summary>
    public void Check()
    {
        byte[] piece = new byte[64 << 10];
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var entry in _entries.Values)
        {
            for (int done = 0, read; done < entry.Size; done += read)
            {
                var next = piece.AsSpan(0, Math.Min(piece.Length, entry.Size - done));
                read = RandomAccess.Read(_file, next, _data + entry.Offset + done);
                if (read == 0)
                    throw Damaged($"it ends within '{entry.Key}'");
                hash.AppendData(piece, 0, read);
            }
            if (Digits(hash.GetHashAndReset()) != entry.Hash)
                throw Damaged($"'{entry.Key}' is not what was packed");
        }
    }

    /// <summary>Packs files into a bundle and returns its hash. The file appears whole or not at all.</summary>
    public static string Write(string path, IEnumerable<BundleFile> files)
    {
        var packed = files.OrderBy(file => file.Key, StringComparer.Ordinal).ToArray();
        var entries = new List<BundleEntry>();
        long offset = 0;
        foreach (var (key, type, bytes) in packed)
        {
            entries.Add(new(key, type, offset, bytes.Length, HashOf(bytes)));
            offset += bytes.Length;
        }
        byte[] index = JsonSerializer.SerializeToUtf8Bytes(entries),
            length = new byte[sizeof(int)];
        BinaryPrimitives.WriteInt32LittleEndian(length, index.Length);
        string unfinished = $"{path}.{Guid.NewGuid():N}";
        using (var file = File.Create(unfinished))
            foreach (var part in packed.Select(file => file.Bytes).Prepend(index).Prepend(length).Prepend(Mark))
                file.Write(part);
        File.Move(unfinished, path, overwrite: true);
        return HashOf(index);
    }

    /// <summary>The 128-bit hash that bundles and catalogs use, as 32 hexadecimal digits.</summary>
    public static string HashOf(ReadOnlySpan<byte> bytes) => Digits(SHA256.HashData(bytes));

    public void Dispose() => _file.Dispose();

    static string Digits(byte[] hash) => Convert.ToHexStringLower(hash.AsSpan(0, 16));

    /// <summary>Nothing in the index is believed before it is checked: a hostile file must not reach beyond itself.</summary>
    Dictionary<string, BundleEntry> ReadIndex(byte[] index)
    {
        var entries = new Dictionary<string, BundleEntry>();
        BundleEntry?[]? listed;
        try
        {
            listed = JsonSerializer.Deserialize<BundleEntry?[]>(index);
        }
        catch (JsonException error)
        {
            throw Damaged($"its index cannot be read: {error.Message}");
        }
        foreach (var entry in listed ?? [])
        {
            if (entry is not { Key.Length: > 0, Type: not null, Hash: not null })
                throw Damaged("its index lists something without a key, a type or a hash");
            if (entry.Size < 0 || entry.Offset < 0 || entry.Offset > Size - _data - entry.Size)
                throw Damaged($"'{entry.Key}' does not lie inside it");
            if (!entries.TryAdd(entry.Key, entry))
                throw Damaged($"it lists '{entry.Key}' twice");
        }
        return entries;
    }

    byte[] Read(long from, int size, string what)
    {
        if (from + size > Size)
            throw Damaged($"it ends within {what}");
        var bytes = GC.AllocateUninitializedArray<byte>(size);
        for (int done = 0, read; done < size; done += read)
            if ((read = RandomAccess.Read(_file, bytes.AsSpan(done), from + done)) == 0)
                throw Damaged($"it ends within {what}");
        return bytes;
    }

    InvalidDataException Damaged(string why) => new($"Bundle '{Name}' is damaged: {why}.");
}

using System.Text;
using Roamly.Engine;

namespace Roamly.ContentBuilder.Tests;

public sealed class BundleTests : IDisposable
{
    readonly string _path = Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid():N}.bundle");
    readonly string _hash;

    public BundleTests() =>
        _hash = Bundle.Write(
            _path,
            [new("b", "Text", "second"u8.ToArray()), new("a", "Image", [1, 2, 3]), new("empty", "Text", [])]
        );

    public void Dispose() => File.Delete(_path);

    [Fact]
    public void What_was_packed_can_be_read_piece_by_piece_from_many_threads()
    {
        using var bundle = Bundle.Open(_path, _hash);
        Assert.Equal([("a", "Image"), ("b", "Text"), ("empty", "Text")], bundle.Entries.Select(entry => (entry.Key, entry.Type)));
        Parallel.For(0, 200, _ => Assert.Equal("second", Encoding.UTF8.GetString(bundle.Read("b"))));
        Assert.Equal([1, 2, 3], bundle.Read("a"));
        Assert.Empty(bundle.Read("empty"));
        Assert.Contains("'c'", Assert.Throws<KeyNotFoundException>(() => bundle.Read("c")).Message);
    }

    [Fact]
    public void Any_changed_byte_is_noticed_before_anybody_uses_it()
    {
        byte[] whole = File.ReadAllBytes(_path);
        for (int i = 0; i < whole.Length; i++)
        {
            byte[] damaged = [.. whole];
            damaged[i] ^= 0x21;
            File.WriteAllBytes(_path, damaged);
            var error = Assert.Throws<InvalidDataException>(() =>
            {
                using var bundle = Bundle.Open(_path, _hash);
                foreach (var entry in bundle.Entries)
                    bundle.Read(entry.Key);
            });
            Assert.Contains($"Bundle '{Path.GetFileNameWithoutExtension(_path)}'", error.Message);
        }
    }

    [Fact]
    public void A_file_that_ends_early_is_refused()
    {
        byte[] whole = File.ReadAllBytes(_path);
        for (int length = 0; length < whole.Length; length++)
        {
            File.WriteAllBytes(_path, whole[..length]);
            Assert.Throws<InvalidDataException>(() => Bundle.Open(_path).Dispose());
        }
    }

    [Theory]
    [InlineData("""[{"Key":"a","Type":"","Offset":0,"Size":99,"Hash":""}]""", "'a' does not lie inside it")]
    [InlineData("""[{"Key":"a","Type":"","Offset":9223372036854775807,"Size":1,"Hash":""}]""", "'a' does not lie inside it")]
    [InlineData("""[{"Key":"a","Type":"","Offset":-5,"Size":1,"Hash":""}]""", "'a' does not lie inside it")]
    [InlineData(
        """[{"Key":"a","Type":"","Offset":0,"Size":0,"Hash":""},{"Key":"a","Type":"","Offset":0,"Size":0,"Hash":""}]""",
        "twice"
    )]
    [InlineData("""[null]""", "without a key")]
    [InlineData("""{"Key":1""", "cannot be read")]
    public void An_index_that_lies_is_refused(string index, string complaint)
    {
        byte[] text = Encoding.UTF8.GetBytes(index);
        File.WriteAllBytes(_path, [.. "RoamlyB1"u8, .. BitConverter.GetBytes(text.Length), .. text]);
        Assert.Contains(complaint, Assert.Throws<InvalidDataException>(() => Bundle.Open(_path)).Message);
    }
}

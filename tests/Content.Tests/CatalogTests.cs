using System.Text;
using Roamly.Engine;

namespace Roamly.ContentBuilder.Tests;

public sealed class CatalogTests
{
    const string Hash = "0123456789abcdef0123456789abcdef";

    static readonly byte[] Written = Catalog.Write(
        [new("b", Hash, 5, ["a"]), new("a", Hash, 7, [])],
        [new("y", "Image", "b"), new("x", "Level", "a")]
    );

    [Fact]
    public void What_was_written_is_found_again_and_the_order_does_not_matter()
    {
        var catalog = Catalog.Read(Written);
        Assert.Equal("b.bundle", catalog.BundleOf(catalog.Find("y")!).File);
        Assert.Equal(["x", "y"], catalog.Entries.Select(entry => entry.Key));
        Assert.Null(catalog.Find("z"));
        Assert.Equal(
            catalog.Hash,
            Catalog.Read(Catalog.Write([.. catalog.Bundles.Reverse()], [.. catalog.Entries.Reverse()])).Hash
        );
    }

    [Theory]
    [InlineData("\"Name\": \"a\"", "\"Name\": \"../a\"", "'../a'")]
    [InlineData("\"Name\": \"a\"", "\"Name\": \"b\"", "'b' stands in it twice")]
    [InlineData(Hash, "0123", "'0123'")]
    [InlineData("\"Bundle\": \"a\"", "\"Bundle\": \"c\"", "'c', which does not exist")]
    [InlineData("\"Key\": \"y\"", "\"Key\": \"x\"", "'x' is used twice")]
    [InlineData("\"Entries\"", "\"Other\"", "it lists no content")]
    [InlineData("}", "", "cannot be used")]
    public void A_catalog_that_cannot_be_right_is_refused(string right, string wrong, string complaint)
    {
        byte[] text = Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(Written).Replace(right, wrong));
        Assert.Contains(complaint, Assert.Throws<InvalidDataException>(() => Catalog.Read(text)).Message);
    }
}

using System.Text;
using System.Text.Json;
using Roamly.Game.Content.Files;

namespace Roamly.ContentBuilder.Tests;

public sealed class DataFileTests
{
    [Fact]
    public void A_level_can_be_read_again_with_and_without_covers_but_not_with_a_part_missing()
    {
        var cover = new CoverPart(new(1, 2, 3, 4), new(5, 6));
        LevelItem Item(string id, CoverPart? cover) => new(id, "duck", new(1, 1), default, cover, 3, default, .5f, .5f);
        var level = new LevelFile("id", "picture", default, default, "atlas", "all", [Item("a", cover), Item("b", null)], []);
        byte[] file = DataFile.Write(level);
        Assert.Equal(level.Items, DataFile.Read<LevelFile>(file).Items);

        string damaged = Encoding.UTF8.GetString(file).Replace("\"Kind\"", "\"Sort\"");
        Assert.Throws<JsonException>(() => DataFile.Read<LevelFile>(Encoding.UTF8.GetBytes(damaged)));
    }
}

using System.Text;
using System.Text.Json;
using Roamly.Game.Content.Files;

namespace Roamly.ContentBuilder.Tests;

public sealed class DataFileTests
{
    [Fact]
    public void A_picture_can_be_read_again_with_and_without_covers_but_not_with_a_part_missing()
    {
        var cover = new CoverPart(new(1, 2, 3, 4), new(5, 6));
        HidingPlace Place(CoverPart? cover) => new(new(1, 1), "#ffffff", 3, cover, new(Size: 1));
        var picture = new PictureFile("image", new(9, 9), "shapes", [Place(cover), Place(null)], null, []);
        byte[] file = DataFile.Write(picture);
        Assert.Equal(picture.Places, DataFile.Read<PictureFile>(file).Places);

        string damaged = Encoding.UTF8.GetString(file).Replace("\"Order\"", "\"Odour\"");
        Assert.Throws<JsonException>(() => DataFile.Read<PictureFile>(Encoding.UTF8.GetBytes(damaged)));
    }
}

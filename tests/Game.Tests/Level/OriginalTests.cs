using Roamly.Engine;
using SkiaSharp;

namespace Code.Tests;

public sealed class OriginalTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(null, true)]
    [InlineData("harbour 2 Summer Noon Clear", false)] // other people are in town
    [InlineData("harbour 1 Summer Evening Clear", false)]
    public void Parts_of_a_picture_are_drawn_again_if_they_look_like_it(string? drawing, bool isAlike)
    {
        var content = _host.App.Content;
        content.AddLoader(
            "Picture",
            bag =>
            {
                var file = DataFile.Read<PictureFile>(bag.Bytes);
                return new Original(
                    file with
                    {
                        Drawing = drawing ?? file.Drawing,
                    },
                    bag.ReaderOf(file.Image),
                    bag.ReaderOf(file.Shapes)
                );
            }
        );
        var ready = content.Start();
        _host.RunUntil(() => ready.IsDone);
        var load = content.Load<Original>("pictures/harbour");
        _host.RunUntil(() => load.IsDone);
        using var part = load.Result!.Draw(SKRectI.Create(2048, 1536, 256, 256));
        Assert.Equal(isAlike, part != null);
    }
}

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
        using var part = Load<Original>("pictures/harbour").Draw(SKRectI.Create(2048, 1536, 256, 256));
        Assert.Equal(isAlike, part != null);
    }

    [Theory]
    [InlineData(9, true)]
    [InlineData(8, false)] // a single soft spot would give itself away
    public void A_pair_is_drawn_again_if_all_is_there_that_differs(int known, bool isAlike)
    {
        DifferenceFile file = null!;
        _host.App.Content.AddLoader(
            "Difference",
            bag =>
            {
                file = DataFile.Read<DifferenceFile>(bag.Bytes);
                var drawing = DataFile.Read<PairDrawing>(bag.ReaderOf(PairDrawing.KeyOf(bag.Key))());
                return new PairOriginal(
                    file,
                    drawing with
                    {
                        Changes = [.. drawing.Changes.Take(known)],
                    },
                    bag.ReaderOf(file.Image)(),
                    bag.ReaderOf(file.Patches)()
                );
            }
        );
        var original = Load<PairOriginal>("differences/diff_01");
        var patch = file.Differences[0].Patch;
        using SKImage? odd = original.DrawPatch(SKRectI.Create(patch.X, patch.Y, patch.Width, patch.Height)),
            part = original.Draw(SKRectI.Create(1024, 512, 256, 256));
        Assert.Equal((isAlike, isAlike), (odd != null, part != null));
    }

    T Load<T>(string key)
    {
        var content = _host.App.Content;
        var ready = content.Start();
        _host.RunUntil(() => ready.IsDone);
        var load = content.Load<T>(key);
        _host.RunUntil(() => load.IsDone);
        return load.Result!;
    }
}

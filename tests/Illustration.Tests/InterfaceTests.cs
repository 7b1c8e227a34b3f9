using Roamly.Illustration.Interface;
using Roamly.Studio;
using SkiaSharp;

namespace Roamly.Illustration.Tests;

public class InterfaceTests
{
    static readonly Drawing[] Everything = [.. Catalogue.Parts, .. Catalogue.Small, .. Catalogue.Scenery];

    /// <summary>A plain day is bare paper.</summary>
    static bool IsBare(Drawing drawing) => drawing is DayTile { Kind: DayKind.Plain };

    [Fact]
    public void Every_drawing_prints_in_every_state()
    {
        Parallel.ForEach(
            Everything,
            drawing =>
            {
                foreach (var state in Enum.GetValues<State>())
                {
                    using var print = drawing.Print(pixelsPerUnit: .25f, drawing.Size, state);
                    Assert.True(HasInk(print) || IsBare(drawing), $"{Catalogue.NameOf(drawing)} is empty when {state}.");
                }
            }
        );
    }

    static bool HasInk(Print print)
    {
        using var pixels = print.Image.PeekPixels();
        return pixels.GetPixelSpan().ContainsAnyExcept((byte)0);
    }

    [Fact]
    public void The_catalogue_knows_every_kind_of_drawing()
    {
        var known = Everything.Select(drawing => drawing.GetType()).ToHashSet();
        var forgotten = typeof(Drawing).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Drawing)) && !type.IsAbstract);
        Assert.Empty(forgotten.Where(type => type.IsPublic && !known.Contains(type)).Select(type => type.Name));
    }

    [Fact]
    public void A_sign_after_a_space_stays_with_its_word()
    {
        static SKSize SizeOf(string words, float column) => new Text(words, 10, Role.Bold) { Column = column }.Size;

        Assert.Equal(SizeOf("Bravo !", 0), SizeOf("Bravo !", SizeOf("Bravo", 0).Width));
        Assert.Equal(SizeOf("Bravo", 0).Height * 2, SizeOf("Bravo toi", SizeOf("Bravo", 0).Width).Height);
    }
}

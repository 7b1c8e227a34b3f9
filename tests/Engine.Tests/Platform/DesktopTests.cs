using SkiaSharp;

namespace Roamly.Engine.Tests;

public sealed class DesktopTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void A_second_copy_is_not_let_in_until_the_first_has_gone()
    {
        using (var first = OnlyCopy.Enter(_folder))
        {
            Assert.NotNull(first);
            Assert.Null(OnlyCopy.Enter(_folder));
        }
        using var next = OnlyCopy.Enter(_folder);
        Assert.NotNull(next);
        // Where nothing can be written there is nothing to protect.
        Assert.NotNull(OnlyCopy.Enter(Path.Combine(_folder, "absent")));
    }

    [Fact]
    public async Task A_second_start_hands_its_address_to_the_copy_that_runs()
    {
        var bell = new Doorbell(_folder);
        Assert.Null(bell.Answer());
        foreach (string? address in new[] { "roamly://play?ID=it_harbour", null })
        {
            var ring = Task.Run(() => new Doorbell(_folder).Ring(address));
            string? heard;
            while ((heard = bell.Answer()) == null)
                await Task.Delay(5);
            Assert.Equal(address ?? "", heard);
            Assert.True(await ring);
        }
    }

    [Theory]
    [InlineData("-20 40 1600 900 1 0", true)]
    [InlineData("-20 40 1600", false)]
    [InlineData("2147483647 40 1600 900 1 0", false)]
    [InlineData("wide", false)]
    [InlineData("", false)]
    public void The_window_remembers_its_place(string written, bool isKnown)
    {
        string file = Path.Combine(_folder, "window");
        Assert.Null(WindowPlace.Read(file));
        File.WriteAllText(file, written);
        var place = WindowPlace.Read(file);
        Assert.Equal(isKnown ? new WindowPlace(-20, 40, 1600, 900, true, false) : null, place);
        place?.Write(file);
        Assert.Equal(written, File.ReadAllText(file));
    }

    /// <summary>The title bar lies above the place. The last two were on displays that are gone.</summary>
    [Theory]
    [InlineData(5, 25, 1900, 1040, 5, 25, 1900, 1040)]
    [InlineData(0, 0, 1900, 1040, 144, 93, 1632, 893)]
    [InlineData(192, 108, 2176, 1224, 144, 81, 1632, 918)]
    [InlineData(50, 50, 918, 1632, 702, 81, 516, 918)]
    [InlineData(2500, 300, 1000, 600, 920, 300, 1000, 600)]
    [InlineData(300, -900, 1000, 600, 300, 54, 1000, 600)]
    public void The_window_can_be_moved_on_any_display(int x, int y, int wide, int high, int x2, int y2, int wide2, int high2)
    {
        var place = new WindowPlace(x, y, wide, high, true, false).Fit(SKRectI.Create(1920, 1080));
        Assert.Equal(new(x2, y2, wide2, high2, true, false), place);
    }

    [Fact]
    public async Task A_download_that_takes_too_long_is_given_up()
    {
        var computer = new Computer { Download = static (_, stop) => Task.Delay(-1, stop).ContinueWith(_ => "late", stop) };
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() =>
            computer.Get("https://example.org", TimeSpan.FromMilliseconds(1))
        );
    }
}

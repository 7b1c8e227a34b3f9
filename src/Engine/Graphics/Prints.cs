using System.Diagnostics;
using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// The prints of all artworks that show or have shown lately. An artwork that shows for the first time is printed at once, as
/// long as that does not hold up the frame: of a whole window the rest is printed by other threads, and is there a moment later.
/// One that needs another detail, because the window has another size, is printed by another thread as well, and its old print is
/// stretched until then.
/// </summary>
public sealed class Prints(App app) : IDisposable
{
    /// <summary>
    /// Drawn frames for which a print is kept after it was seen last: a minute of play, or a second if there are many. A scene
    /// that comes back prints its large ones while the curtain is closed.
    /// </summary>
    const int Usual = 3600,
        Short = 60;

    const int Passing = 3;

    /// <summary>Milliseconds that printing may take in one frame. What has more pixels than this would take them alone.</summary>
    const double Patience = 8;
    const float Large = 200 * 200;

    /// <summary>In bytes. A home screen alone can show as many.</summary>
    const long Many = 32 << 20;

    readonly Dictionary<(IArtwork Art, Vector2 Size, ArtState State, float Scale), Entry> _kept = [];
    readonly HashSet<(IArtwork Art, Vector2 Size, ArtState State, float Scale)> _coming = [];
    GRContext? _gpu;
    double _spent;
    int _frame,
        _printing;

    /// <summary>Whether other threads are printing.</summary>
    public bool IsBusy => _printing > 0;

    /// <summary>Bytes of all images that are kept.</summary>
    public long Memory
    {
        get
        {
            long bytes = 0;
            foreach (var entry in _kept.Values)
                bytes += entry.Print.Image.Info.BytesSize64;
            return bytes;
        }
    }

    /// <summary>
    /// The print of an artwork, to be drawn so that <paramref name="pixelsPerUnit"/> of its pixels are one unit. It stays valid
    /// for this frame.
    /// </summary>
    /// <param name="scale">
    /// How much larger than usual it is seen. Things that are seen in several sizes at once have a print for each.
    /// </param>
    /// <param name="canWait">
    /// Whether it may show a moment later, since nobody has seen it yet. Then the answer can be null.
    /// </param>
    public Print? Get(
        IArtwork art,
        Vector2 size,
        ArtState state,
        float pixelsPerUnit,
        GRContext? gpu,
        float scale = 1,
        bool canWait = false
    )
    {
        MoveTo(gpu);
        var key = (art, size, state, scale);
        if (!_kept.TryGetValue(key, out var entry))
        {
            bool isLarge = size.X * size.Y * pixelsPerUnit * pixelsPerUnit > Large;
            if (canWait && (isLarge || _spent > Patience) && _coming.Add(key))
                PrintSoon(key).Forget();
            if (_coming.Contains(key))
                return null;
            long start = Stopwatch.GetTimestamp();
            _kept[key] = entry = new(Upload(art.Print(pixelsPerUnit, size, state)), pixelsPerUnit) { Since = _frame };
            _spent += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        entry.Seen = _frame;
        entry.Wanted = pixelsPerUnit;
        if (entry.Detail == pixelsPerUnit)
            return entry.Print;
        Improve(key, entry);
        return entry.Print.Stretched(pixelsPerUnit / entry.Detail);
    }

    /// <summary>
    /// Prints on another thread what would hold up the frame in which it shows first: scenery, a curtain, many words.
    /// </summary>
    public async Task Prepare(IArtwork art, Vector2 size, ArtState state = ArtState.Normal)
    {
        float detail = app.Screen.PixelsPerUnit;
        var key = (art, size, state, 1f);
        if (_kept.TryGetValue(key, out var entry) && entry.Detail == detail)
            return;
        _printing++;
        try
        {
            var print = await Task.Run(() => art.Print(detail, size, state));
            if (_kept.Remove(key, out entry))
                entry.Print.Dispose();
            _kept[key] = new(Upload(print), detail) { Since = _frame - Passing, Seen = _frame };
        }
        finally
        {
            _printing--;
        }
    }

    public void Dispose()
    {
        foreach (var entry in _kept.Values)
            entry.Print.Dispose();
        _kept.Clear();
    }

    /// <summary>Called for each frame that is drawn; lets go now and then what nobody has seen for long.</summary>
    internal void NextFrame()
    {
        _spent = 0;
        if (++_frame % Short == 0)
            LetGo(Memory > Many ? Short : Usual);
    }

    /// <param name="patience">Drawn frames for which a print is kept that nobody sees.</param>
    internal void LetGo(int patience)
    {
        foreach (var (key, entry) in _kept)
            // Something that grows has another print in each frame, and none of them comes back.
            if (_frame - entry.Seen > (entry.Seen - entry.Since < Passing ? Math.Min(Short, patience) : patience))
            {
                entry.Print.Dispose();
                _kept.Remove(key);
            }
    }

    async Task PrintSoon((IArtwork Art, Vector2 Size, ArtState State, float Scale) key)
    {
        try
        {
            await Prepare(key.Art, key.Size, key.State);
        }
        finally
        {
            _coming.Remove(key);
            app.World.Changed();
        }
    }

    async void Improve((IArtwork Art, Vector2 Size, ArtState State, float Scale) key, Entry entry)
    {
        if (entry.IsPrinting)
            return;
        entry.IsPrinting = true;
        _printing++;
        try
        {
            // While a window is being dragged larger, every frame wants another size. Only one that lasts is worth printing.
            await Step.RealDelay(100);
            float detail = entry.Wanted;
            var print = await Task.Run(() => key.Art.Print(detail, key.Size, key.State));
            if (_kept.GetValueOrDefault(key) != entry)
            {
                print.Dispose();
                return;
            }
            entry.Print.Dispose();
            (entry.Print, entry.Detail) = (Upload(print), detail);
        }
        catch (Exception error)
        {
            Log.Unhandled(error);
        }
        finally
        {
            entry.IsPrinting = false;
            _printing--;
            app.World.Changed();
        }
    }

    /// <summary>Images live on one graphics card. After a reset of the driver there is a new one, and they are gone.</summary>
    void MoveTo(GRContext? gpu)
    {
        if (gpu == _gpu)
            return;
        _gpu = gpu;
        Dispose();
    }

    Print Upload(Print print)
    {
        if (_gpu == null || print.Image.ToTextureImage(_gpu, mipmapped: false, budgeted: false) is not { } texture)
            return print;
        print.Image.Dispose();
        return print with { Image = texture };
    }

    sealed class Entry(Print print, float detail)
    {
        public Print Print { get; set; } = print;
        public float Detail { get; set; } = detail;
        public float Wanted { get; set; }
        public int Since { get; init; }
        public int Seen { get; set; }
        public bool IsPrinting { get; set; }
    }
}

using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Parts of pictures as they look from near. Other threads draw them as soon as they are seen, and they are kept for as long as
/// somebody may look there again.
/// </summary>
sealed class CloseUps(App app) : IDisposable
{
    /// <summary>In bytes. Beyond that only what is seen is kept.</summary>
    const long Room = 40 << 20;

    /// <summary>Drawn frames for which a part is usually kept that nobody sees.</summary>
    const int Patience = 600;

    /// <summary>Milliseconds for which a scene needs all processors when its pictures show for the first time.</summary>
    const int Opening = 600;

    /// <summary>So many are drawn at once: the other processors are needed for the frames.</summary>
    static readonly int Hands = Math.Clamp(Environment.ProcessorCount / 2, 1, 4);

    /// <summary>They begin when somebody looks closely for the first time.</summary>
    static readonly Lazy<Sideline> Sideline = new(static () => new(Hands));

    readonly Dictionary<(PictureTexture Picture, SKRectI Part), Entry> _kept = [];

    /// <summary>What the last frame has missed, in the order in which it will be drawn.</summary>
    readonly List<(PictureTexture Picture, SKRectI Part)> _missing = [];

    readonly HashSet<PictureTexture> _met = [];
    GRContext? _gpu;
    int _frame,
        _drawing,
        _openings,
        _sight,
        _lastSight;

    public bool IsBusy => _drawing > 0;

    /// <summary>So many may draw now. Without a graphics card a picture that moves needs nearly all processors itself.</summary>
    int FreeHands => _gpu == null && _sight != _lastSight ? 1 : Hands;

    /// <summary>Says what is seen of a large picture: if that is something else than in the last frame, it moves.</summary>
    public void Look(SKRectI part) => _sight = HashCode.Combine(_sight, part);

    /// <summary>A part of a picture, if it is there already; if not, it will come. It stays valid for this frame.</summary>
    public SKImage? Get(PictureTexture picture, SKRectI part)
    {
        if (_kept.TryGetValue((picture, part), out var entry))
        {
            entry.Seen = _frame;
            return entry.Image;
        }
        if (_met.Add(picture))
            LetOpen().Forget();
        // Things come first, so that they are sharp as soon as the picture behind them is.
        _missing.Insert(picture.HoldsSprites ? 0 : _missing.Count, (picture, part));
        return null;
    }

    public void Begin(GRContext? gpu)
    {
        if (gpu != _gpu)
            Dispose();
        _gpu = gpu;
        (_lastSight, _sight) = (_sight, 0);
        _missing.Clear();
        if (++_frame % Time.FrameRate == 0)
            LetGo(Patience);
    }

    /// <summary>Goes on with what is missing.</summary>
    public void End()
    {
        while (_openings == 0 && _drawing < FreeHands && _missing.Count > 0)
        {
            var next = _missing[0];
            _missing.RemoveAt(0);
            // Several things may look alike.
            if (!_kept.ContainsKey(next))
                Draw(next).Forget();
        }
    }

    public void Dispose()
    {
        foreach (var entry in _kept.Values)
            entry.Image?.Dispose();
        _kept.Clear();
    }

    async Task LetOpen()
    {
        _openings++;
        await Step.RealDelay(Opening);
        _openings--;
        End();
    }

    /// <summary>What cannot be drawn is kept without an image, so that nobody tries again and again.</summary>
    async Task Draw((PictureTexture Picture, SKRectI Part) key)
    {
        var entry = _kept[key] = new() { Seen = _frame };
        _drawing++;
        try
        {
            var image = await Sideline.Value.Do(() => key.Picture.CloseUp!(key.Part));
            if (_kept.GetValueOrDefault(key) != entry)
                image?.Dispose();
            else if (image != null)
                Keep(entry, image);
        }
        finally
        {
            _drawing--;
            End();
        }
    }

    void Keep(Entry entry, SKImage image)
    {
        entry.Image = image;
        if (_gpu != null && image.ToTextureImage(_gpu, mipmapped: false, budgeted: false) is { } texture)
        {
            entry.Image = texture;
            image.Dispose();
        }
        LetGo(Patience);
        app.World.Changed();
    }

    /// <param name="patience">Drawn frames for which a part is kept that nobody sees, if there is room.</param>
    public void LetGo(int patience)
    {
        _met.RemoveWhere(static picture => picture.IsGone);
        long room = Room;
        foreach (var (key, entry) in _kept.OrderByDescending(static pair => pair.Value.Seen))
        {
            room -= entry.Image?.Info.BytesSize64 ?? 0;
            int unseen = _frame - entry.Seen;
            if (!key.Picture.IsGone && (unseen <= 1 || room > 0 && unseen < patience))
                continue;
            entry.Image?.Dispose();
            _kept.Remove(key);
        }
    }

    sealed class Entry
    {
        public SKImage? Image { get; set; }
        public int Seen { get; set; }
    }
}

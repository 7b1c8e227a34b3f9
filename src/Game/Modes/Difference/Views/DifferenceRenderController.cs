using Names = Code.Data.Path.Difference.Layer;

namespace Code.Difference;

/// <summary>The two pictures as they look now, drawn into textures of the size that the views ask for.</summary>
public interface IDifferenceRenderController
{
    event Action? OnTopTextureChanged;

    event Action? OnBottomTextureChanged;

    RenderTexture? TopTexture { get; }

    RenderTexture? BottomTexture { get; }

    /// <summary>In pixels.</summary>
    void SetTopTextureSize((int Width, int Height) size);

    /// <summary>In pixels.</summary>
    void SetBottomTextureSize((int Width, int Height) size);
}

/// <summary>
/// Lets the one camera of the level draw twice: each time it sees what both pictures share, and what only one of them has.
/// </summary>
public sealed class DifferenceRenderController(Camera camera)
    : IDifferenceRenderController,
        IInitializable,
        ITickable,
        IDisposable
{
    static readonly int s_topLayer = Layers.Mask(Names.TopLayer),
        s_bottomLayer = Layers.Mask(Names.BottomLayer);

    /// <summary>Still asked for in this frame, and free in the next.</summary>
    readonly List<RenderTexture> _replaced = [];

    RenderTexture? _topTexture,
        _bottomTexture;

    public event Action? OnTopTextureChanged,
        OnBottomTextureChanged;

    public RenderTexture? TopTexture => _topTexture;
    public RenderTexture? BottomTexture => _bottomTexture;

    public void Initialize() => camera.Enabled = false;

    public void Tick()
    {
        foreach (var texture in _replaced)
            texture.Dispose();
        _replaced.Clear();
        Render();
    }

    public void SetTopTextureSize((int Width, int Height) size) => Resize(ref _topTexture, size, OnTopTextureChanged);

    public void SetBottomTextureSize((int Width, int Height) size) => Resize(ref _bottomTexture, size, OnBottomTextureChanged);

    public void Dispose()
    {
        foreach (var texture in _replaced.Append(_topTexture).Append(_bottomTexture))
            texture?.Dispose();
    }

    void Resize(ref RenderTexture? texture, (int Width, int Height) size, Action? changed)
    {
        if (texture != null && (texture.Width, texture.Height) == size)
            return;
        if (texture != null)
            _replaced.Add(texture);
        // The camera takes the shape of its view from what it draws into.
        camera.Target = texture = new(size.Width, size.Height);
        changed?.Invoke();
        Render();
    }

    void Render()
    {
        Render(_topTexture, s_topLayer, s_bottomLayer);
        Render(_bottomTexture, s_bottomLayer, s_topLayer);
    }

    void Render(RenderTexture? target, int shown, int hidden)
    {
        if (target == null)
            return;
        (camera.LayerMask, camera.Target) = ((camera.LayerMask | shown) & ~hidden, target);
        camera.Render();
    }
}

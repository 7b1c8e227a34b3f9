namespace Code.Difference;

/// <summary>Gives each view its picture, in its size.</summary>
public sealed class DifferenceGameUI(DifferenceGameView view, IDifferenceRenderController renderer) : IInitializable, IDisposable
{
    public void Initialize()
    {
        UpdateTop();
        UpdateBottom();
        view.Top.OnSizeUpdated += UpdateTop;
        view.Bottom.OnSizeUpdated += UpdateBottom;
    }

    public void Dispose()
    {
        view.Top.OnSizeUpdated -= UpdateTop;
        view.Bottom.OnSizeUpdated -= UpdateBottom;
    }

    void UpdateTop()
    {
        renderer.SetTopTextureSize(view.Top.PixelSize);
        view.Top.SetTexture(renderer.TopTexture);
    }

    void UpdateBottom()
    {
        renderer.SetBottomTextureSize(view.Bottom.PixelSize);
        view.Bottom.SetTexture(renderer.BottomTexture);
    }
}

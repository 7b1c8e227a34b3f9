namespace Code.UI.Scroll;

/// <summary>Makes elements smaller the further they are from the middle.</summary>
public sealed class ElementFocus(IPooledScroll pooledScroll, ElementFocus.Settings settings) : IInitializable, IDisposable
{
    readonly CancellationTokenSource _lifetime = new();

    public void Initialize()
    {
        pooledScroll.PreUpdate += Scale;
        BeginAsync(_lifetime.Token).Forget();
    }

    public void Dispose()
    {
        _lifetime.Cancel();
        pooledScroll.PreUpdate -= Scale;
    }

    /// <summary>The elements find their places only now.</summary>
    async Task BeginAsync(CancellationToken ct)
    {
        await Step.NextFrame(ct);
        Scale();
    }

    void Scale()
    {
        foreach (var element in pooledScroll.GetElements())
        {
            float share = Math.Min(1, MathF.Abs(pooledScroll.GetOffset(element)) / settings.Distance);
            element.SetScale(float.Lerp(1, settings.MinScale, share));
        }
    }

    public sealed record Settings
    {
        public float MinScale = .8f;

        /// <summary>From here on they are no smaller.</summary>
        public float Distance = 620;
    }
}

using System.Numerics;

namespace Roamly.Engine;

/// <summary>Finds the parts of the interface under a point of the screen.</summary>
public sealed class HitTest(Renderer renderer)
{
    readonly List<(Canvas Canvas, Camera? Camera)> _canvases = [];

    /// <summary>Fills the list with all graphics there that take hits, the foremost first.</summary>
    public void Cast(Vector2 point, List<Graphic> hits)
    {
        hits.Clear();
        renderer.ListCanvases(_canvases);
        foreach (var (canvas, camera) in _canvases)
            Collect(canvas.Rect, camera?.ScreenToWorld(new(point, 0)) ?? new(point, 0), hits);
    }

    /// <summary>Against the order in which it is drawn.</summary>
    static void Collect(Transform place, Vector3 point, List<Graphic> hits)
    {
        if (!place.Object.IsActiveInScene || place.Object.Get<CanvasGroup>() is { TakesHits: false })
            return;
        var toLocal = place.ToLocal;
        // What has yet to pop up is nowhere, and would be hit everywhere.
        if (toLocal == default)
            return;
        var local = Vector3.Transform(point with { Z = place.Position.Z }, toLocal);
        Vector2 here = new(local.X, local.Y);
        bool isCut = place.Object.Get<RectMask>() is { IsLive: true } mask && !mask.Area.Contains(here);
        for (int i = place.Children.Count - 1; i >= 0 && !isCut; i--)
            if (place.Children[i].Object.Get<Canvas>() is not { IsLive: true })
                Collect(place.Children[i], point, hits);
        var components = place.Object.Components;
        for (int i = components.Count - 1; i >= 0; i--)
            if (components[i] is Graphic { IsLive: true, TakesHits: true } graphic && graphic.IsAt(here))
                hits.Add(graphic);
    }
}

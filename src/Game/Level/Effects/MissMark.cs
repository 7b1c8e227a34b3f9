namespace Code.Core;

/// <summary>Marks a place of the picture where nothing was: pops up, shakes its head and is gone.</summary>
public sealed class MissMark : Component
{
    const float Pop = .12f,
        Shake = .3f,
        Fade = .3f,
        Nod = 10,
        Size = 180;

    public static readonly Template Cross = new("level/miss_cross", static root => Build(root, null), rectangle: true);

    public static readonly Template Cloud = new("level/miss_cloud", static root => Build(root, new Art.Puff()), rectangle: true);

    protected override void OnCreated()
    {
        var place = Rect.Children[0];
        place.LocalScale = Vector3.Zero;
        new Sequence()
            .Append(place.ScaleTo(1, Pop).With(Ease.Back))
            .Append(
                Tween
                    .Value(0, 3 * MathF.Tau, Shake, turn => place.LocalPosition = new(Nod * MathF.Sin(turn), 0, 0))
                    .With(Ease.Linear)
            )
            .Append(place.Object.Get<CanvasGroup>()!.FadeTo(0, Fade))
            .Of(this)
            .Then(Object.Destroy);
    }

    static void Build(SceneObject root, Art.Drawing? ground)
    {
        root.Add<Canvas>(static canvas => (canvas.Mode, canvas.SortingLayer) = (CanvasMode.World, SortingLayer.OverUI));
        Sheet.AsPart(root, Size, Size);
        var sign = root.Layer("sign");
        sign.Add<CanvasGroup>();
        if (ground != null)
            sign.Image(ground, Size / 2, Size / 2, Size).TakesHits = false;
        sign.Image(new Art.Marker(Art.Mark.Missed), Size / 2, Size / 2, Size * .4f).TakesHits = false;
        root.Add<MissMark>();
    }
}

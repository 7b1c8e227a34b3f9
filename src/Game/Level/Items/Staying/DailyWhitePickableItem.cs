namespace Code.Core;

/// <summary>A pale thing that gets its colours back when it is found.</summary>
public sealed class DailyWhitePickableItem : DailyPickableItem
{
    const float Pale = .4f,
        FadeTime = .5f;

    /// <summary>How large it gets for a moment, and for how long.</summary>
    const float Beat = 1.16f,
        BeatTime = .36f;

    static readonly int ColorSwapBlend = Effect.Named("_ColorSwapBlend");

    public static new readonly Template Template = new("level/item_colours", static root => BuildPale(root));

    public SpriteRenderer[] Sprites = [];

    public ClipPlayer CompleteAnimation = null!;

    public override void SetCompleteState()
    {
        MarkFound();
        foreach (var sprite in Sprites)
        {
            var material = sprite.Material;
            Tween.Value(material[ColorSwapBlend], 0, FadeTime, blend => material[ColorSwapBlend] = blend).Of(this);
        }
        CompleteAnimation.Play();
    }

    protected override void OnFirstFrame()
    {
        foreach (var sprite in Sprites)
            sprite.Material[ColorSwapBlend] = Pale;
    }

    static void BuildPale(SceneObject root)
    {
        var item = BuildStaying<DailyWhitePickableItem>(root);
        item.Sprites = [item.Sprite];
        item.CompleteAnimation = root.Add<ClipPlayer>(player =>
            player.Clip = new Clip().Scale(
                item.Sprite.Transform,
                (0, 1f),
                (BeatTime / 2, Beat, Ease.Out),
                (BeatTime, 1f, Ease.In)
            )
        );
    }
}

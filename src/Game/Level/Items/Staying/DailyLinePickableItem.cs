namespace Code.Core;

/// <summary>An animal that wakes up when it is found, and hops from then on.</summary>
public sealed class DailyLinePickableItem : DailyPickableItem
{
    /// <summary>Seconds of a hop and from one to the next, and how high it is.</summary>
    const float Hop = .34f,
        Round = 2.1f,
        Height = .24f;

    /// <summary>It ducks before, and lands softly.</summary>
    const float Low = .9f,
        Tall = 1.06f;

    public static new readonly Template Template = new("level/item_hops", static root => BuildHopping(root));

    /// <summary>Takes the place of the still picture.</summary>
    public SpriteRenderer ItemAnimation = null!;

    public ClipPlayer CompleteAnimation = null!;

    public override void SetCompleteState()
    {
        MarkFound();
        var awake = ItemAnimation;
        awake.Sprite = Sprite.Sprite;
        (awake.SortingLayer, awake.SortingOrder, awake.Colour) = (Sprite.SortingLayer, Sprite.SortingOrder, Sprite.Colour);
        awake.Object.IsActive = true;
        Sprite.Object.IsActive = false;
        CompleteAnimation.Play();
    }

    static void BuildHopping(SceneObject root)
    {
        var item = BuildStaying<DailyLinePickableItem>(root);
        var awake = new SceneObject("awake", root.Transform) { IsActive = false };
        item.ItemAnimation = awake.Add<SpriteRenderer>();
        var at = awake.Transform;
        item.CompleteAnimation = root.Add<ClipPlayer>(player =>
            player.Clip = new Clip { Loops = true }
                .Value(
                    y => at.LocalPosition = new(0, y, 0),
                    (0, 0),
                    (.1f, 0),
                    (.1f + Hop / 2, Height, Ease.Out),
                    (.1f + Hop, 0, Ease.In),
                    (Round, 0)
                )
                .Value(
                    y => at.LocalScale = new(2 - y, y, 1),
                    (0, 1),
                    (.1f, Low),
                    (.16f, Tall),
                    (.1f + Hop, 1),
                    (.5f, Low),
                    (.6f, 1),
                    (Round, 1)
                )
        );
    }
}

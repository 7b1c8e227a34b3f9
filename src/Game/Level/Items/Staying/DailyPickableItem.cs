namespace Code.Core;

/// <summary>A thing that stays in the picture when it is found. It gets a tick, and glints now and then.</summary>
public class DailyPickableItem : PickableItem
{
    const float Grey = 2;

    /// <summary>Seconds of a glint, and from one to the next.</summary>
    const float Glint = .7f,
        Round = 5;

    public static new readonly Template Template = new("level/item_glints", static root => BuildStaying<DailyPickableItem>(root));

    public DailyItemGrayscaleController GrayscaleController = null!;

    /// <summary>Takes the place of the glint for hints.</summary>
    public Clip CompleteClip = null!;

    public override void Activate() => GrayscaleController.Grayscale = 0;

    public override void Deactivate() => GrayscaleController.Grayscale = Grey;

    public override void SetCompleteState()
    {
        MarkFound();
        ShineAnimation.Clip = CompleteClip;
        ShineAnimation.Play();
    }

    /// <summary>It cannot be found again.</summary>
    protected void MarkFound()
    {
        ShineAnimation.Stop();
        ShineController.ResetEffect();
        Collider.Enabled = false;
        FoundTick.Put(this);
    }

    /// <summary>The sprite hangs on a child, so that it can be moved and hidden without the cover before it.</summary>
    protected static T BuildStaying<T>(SceneObject root)
        where T : DailyPickableItem, new()
    {
        var item = Build<T>(root, new SceneObject("picture", root.Transform));
        item.GrayscaleController = item.Sprite.Object.Add<DailyItemGrayscaleController>(grey => grey.Renderer = item.Sprite);
        item.CompleteClip = new Clip { Loops = true }.Value(
            length => item.ShineController.Length = length,
            (0, ItemShineController.MinOffset),
            (Glint, 1 - ItemShineController.MinOffset),
            (Round, 1 - ItemShineController.MinOffset)
        );
        return item;
    }
}

using Code.Core.Generation;

namespace Code.Core;

/// <summary>A thing that stands in the picture, maybe half behind something, and waits to be found.</summary>
public class PickableItem : Component, IPickableItem
{
    /// <summary>Seconds of one glint and the rest after it.</summary>
    const float Glint = .7f,
        Round = 1.2f;

    /// <summary>An item without picture, kind and place.</summary>
    public static readonly Template Template = new("level/item", static root => Build<PickableItem>(root));

    public BoxCollider Collider = null!;
    public ClickObserver ClickObserver = null!;
    public ItemShineController ShineController = null!;
    public ClipPlayer ShineAnimation = null!;
    public SpriteRenderer Sprite = null!;
    public UniqueId Id = null!;

    /// <summary>Its kind.</summary>
    public string Item = "";

    public event Action<IPickableItem>? Pick;

    public virtual UniqueId UniqueId => Id;
    public ClipPlayer Shine => ShineAnimation;
    public SpriteRenderer Icon => Sprite;
    public virtual string Type => Item;

    public void Activate() => Object.IsActive = true;

    public virtual void Deactivate() => Object.IsActive = false;

    public void PickTrigger() => Pick?.Invoke(this);

    public void ScaleCollider(float factor) => Collider.Size *= factor;

    public void SetCompleteState() => ShineController.ResetEffect();

    public void SetLayer(int layer) => Object.SetLayerBelow(layer);

    /// <summary>Puts scenery before it, which is a piece of the picture behind it: so it goes with the item unnoticed.</summary>
    public void Cover(SpawnPoint.Scenery scenery)
    {
        var cover = new SceneObject("cover", Transform).Add<SpriteRenderer>();
        cover.Transform.Position = scenery.Position;
        cover.Sprite = scenery.Sprite;
        (cover.SortingLayer, cover.SortingOrder) = (Sprite.SortingLayer, Sprite.SortingOrder + 1);
    }

    protected static T Build<T>(SceneObject root)
        where T : PickableItem, new() =>
        root.Add<T>(item =>
        {
            item.Sprite = root.Add<SpriteRenderer>();
            item.Id = root.Add<UniqueId>();
            item.ShineController = root.Add<ItemShineController>(shine => shine.Renderer = item.Sprite);
            item.ShineAnimation = root.Add<ClipPlayer>(player =>
                player.Clip = new Clip { Loops = true }.Value(
                    length => item.ShineController.Length = length,
                    (0, ItemShineController.MinOffset),
                    (Glint, 1 - ItemShineController.MinOffset),
                    (Round, 1 - ItemShineController.MinOffset)
                )
            );
            var hit = new SceneObject("hit", root.Transform);
            item.Collider = hit.Add<BoxCollider>();
            item.ClickObserver = hit.Add<ClickObserver>();
        });

    protected override void OnEnabled()
    {
        ClickObserver.Click += OnClick;
        ShineController.ResetEffect();
    }

    protected override void OnDisabled() => ClickObserver.Click -= OnClick;

    void OnClick(bool isOverUI)
    {
        if (!isOverUI)
            PickTrigger();
    }
}

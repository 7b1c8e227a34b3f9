using Roamly.Illustration;

namespace Code.Core;

/// <summary>A thing that stands in the picture, maybe half behind something, and waits to be found.</summary>
public class PickableItem : Component, IPickableItem
{
    /// <summary>Seconds of one glint and the rest after it.</summary>
    const float Glint = .7f,
        Round = 1.2f;

    /// <summary>Fingers need so much room.</summary>
    const float Tap = .6f;

    /// <summary>Shadows lie on the picture, below all things and covers.</summary>
    const int Lowest = 1;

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

    SceneObject? _cover;

    public event Action<IPickableItem>? Pick;

    public virtual UniqueId UniqueId => Id;
    public ClipPlayer Shine => ShineAnimation;
    public SpriteRenderer Icon => Sprite;
    public SpriteRenderer? Shadow { get; private set; }
    public virtual string Type => Item;

    public string Look
    {
        get => field ?? Type;
        set;
    }

    public virtual void Activate() => Object.IsActive = true;

    public virtual void Deactivate() => Object.IsActive = false;

    public void PickTrigger() => Pick?.Invoke(this);

    public void ScaleCollider(float factor) => Collider.Size *= factor;

    public virtual void SetCompleteState() => ShineController.ResetEffect();

    public void SetLayer(int layer) => Object.SetLayerBelow(layer);

    /// <summary>Lets it stand at a free place of the picture, in the light and behind the scenery that are there.</summary>
    /// <param name="collection">Says how its kind looks.</param>
    /// <param name="nudge">How it was set right there.</param>
    public void StandAt(SpawnPoint point, LevelCollectionData collection, Nudge? nudge = null)
    {
        nudge ??= Nudge.None;
        var (look, shadow) = point.LookOf(Item, collection, nudge);
        Transform.SetParent(point.Transform);
        Transform.Position = point.Transform.Position + new Vector3(nudge.Right, -nudge.Down, 0) / LevelFile.PixelsPerUnit;
        Transform.LocalAngle = -nudge.Turn * MathF.Sign(point.Transform.Scale.X);
        if (nudge.IsFlipped)
            Transform.LocalScale *= new Vector3(-1, 1, 1);
        (Sprite.Sprite, Sprite.Colour) = (look, point.Light);
        (Sprite.SortingLayer, Sprite.SortingOrder) = (point.Layer, point.SortingOrder);
        Cast(shadow, point.Light);
        Cover(nudge.IsInFront ? null : point.Cover, point.Transform.Parent!);
        // What can be seen at the point itself says nothing of a thing beside it.
        bool isBeside = nudge.Right != 0 || nudge.Down != 0;
        var seen = nudge.IsInFront || isBeside ? Sprite.Bounds : point.See(Sprite.Bounds);
        Collider.Transform.Position = seen.Centre;
        Collider.Size = Vector3.Max(seen.Size, new(Tap, Tap, 1));
    }

    /// <summary>
    /// Gives it a shadow, or takes it away. It is no part of the thing: nobody taps it, and it stays on the ground when the thing hops.
    /// </summary>
    public void Cast(Sprite? shadow, Colour light)
    {
        Shadow?.Object.Destroy();
        Shadow = null;
        if (shadow == null)
            return;
        Shadow = new SceneObject("shadow", Transform).Add<SpriteRenderer>();
        (Shadow.Sprite, Shadow.Colour) = (shadow, light);
        // In a mirrored picture the light comes from the other side, but the things in it are turned back.
        float side = MathF.Sign(Transform.LocalScale.X);
        (Shadow.Transform.LocalScale, Shadow.Transform.LocalAngle) = (new(side, 1, 1), -side * Transform.LocalAngle);
        (Shadow.SortingLayer, Shadow.SortingOrder) = (Sprite.SortingLayer, Lowest);
    }

    /// <summary>
    /// Puts scenery before it, or takes it away. It is a piece of the picture behind it, so it comes and goes with the thing
    /// unnoticed, but stays where it is whatever the thing does.
    /// </summary>
    public void Cover(SpawnPoint.Scenery? scenery, Transform picture)
    {
        _cover?.Destroy();
        _cover = null;
        if (scenery is not (var sprite, var position))
            return;
        _cover = new("cover", picture);
        _cover.Transform.LocalPosition = position;
        _cover.Add<SpriteRenderer>(show =>
            (show.Sprite, show.SortingLayer, show.SortingOrder) = (sprite, Sprite.SortingLayer, Sprite.SortingOrder + 1)
        );
        _cover.IsActive = Object.IsActiveInScene;
    }

    /// <param name="picture">Shows it, if that is not the object itself.</param>
    protected static T Build<T>(SceneObject root, SceneObject? picture = null)
        where T : PickableItem, new() =>
        root.Add<T>(item =>
        {
            item.Sprite = (picture ?? root).Add<SpriteRenderer>();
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
            item.ClickObserver = hit.Add<ClickObserver>(static taps => taps.HearsPresses = InputVersion.IsHeardByThings);
        });

    protected override void OnEnabled()
    {
        ClickObserver.Click += OnClick;
        ShineController.ResetEffect();
        ShowCover(true);
    }

    protected override void OnDisabled()
    {
        ClickObserver.Click -= OnClick;
        ShowCover(false);
    }

    /// <summary>When the level goes, the cover may be gone already.</summary>
    void ShowCover(bool isShown)
    {
        if (_cover.Exists())
            _cover.IsActive = isShown;
    }

    void OnClick(bool isOverUI)
    {
        if (!isOverUI)
            PickTrigger();
    }
}

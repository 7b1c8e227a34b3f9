namespace Code.Core;

/// <summary>A thing in the picture that the player can find.</summary>
public interface IPickableItem
{
    event Action<IPickableItem>? Pick;

    UniqueId UniqueId { get; }

    /// <summary>The animation that makes it glint for hints.</summary>
    ClipPlayer Shine { get; }

    SpriteRenderer Icon { get; }

    /// <summary>What it casts on the ground, if it stands or lies there.</summary>
    SpriteRenderer? Shadow => null;

    Transform Transform { get; }

    /// <summary>Its kind: the key of its pictures in the level's collection.</summary>
    string Type { get; }

    /// <summary>The kind that it shows: another one when a place is visited in a later round.</summary>
    string Look => Type;

    void Activate();

    void Deactivate();

    /// <summary>Picks it.</summary>
    void PickTrigger();

    void ScaleCollider(float factor);

    /// <summary>Takes back its glint once it is found.</summary>
    void SetCompleteState();

    void SetLayer(int layer);
}

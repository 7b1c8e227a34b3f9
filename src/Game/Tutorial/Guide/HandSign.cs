namespace Code.Tutorial;

/// <summary>What the hand has to do: with the mouse or with fingers, whatever this player has used last.</summary>
public sealed class HandSign : Component
{
    public SceneObject Mouse = null!,
        Fingers = null!;

    protected override void OnEnabled() => Show();

    protected override void OnUpdate() => Show();

    void Show()
    {
        bool isTouched = App.Current.Input.UsesFingers;
        if (Fingers.IsActive == isTouched && Mouse.IsActive != isTouched)
            return;
        (Mouse.IsActive, Fingers.IsActive) = (!isTouched, isTouched);
    }
}

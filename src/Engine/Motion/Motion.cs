namespace Roamly.Engine;

/// <summary>Everything that moves by itself, between the updates of a frame and its late updates.</summary>
public sealed class Motion(Clock clock)
{
    static readonly Action<Component> MoveHook = component => ((Mover)component).Move(Time.Delta);

    readonly HookList _movers = new(
        component => ((Mover)component).MoveSlot,
        (component, slot) => ((Mover)component).MoveSlot = slot
    );

    public Tweens Tweens { get; } = new();

    internal void Add(Mover mover) => _movers.Add(mover);

    internal void Remove(Mover mover) => _movers.Remove(mover);

    internal void Update()
    {
        Tweens.Update(clock.Delta);
        _movers.Call(MoveHook);
    }
}

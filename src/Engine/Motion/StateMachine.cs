namespace Roamly.Engine;

/// <summary>
/// States with a clip each, of which one holds at a time; the first one to begin with. Triggers and the ends of clips lead from
/// one to the next, and the first <see cref="IAnimationStateReader"/> of the object is told.
/// <code>
/// machine.Add("wait").On("show", "show");
/// machine.Add("show", closing).Then("idle");
/// machine.Add("idle").On("hide", "hide").Ignore("show");
/// </code>
/// </summary>
public sealed class StateMachine : Mover
{
    readonly List<State> _states = [];
    readonly HashSet<int> _triggers = [];
    State? _current;
    IAnimationStateReader? _reader;
    bool _isChanging;

    /// <summary>Off, it moves only by <see cref="Advance"/>.</summary>
    public bool IsAutomatic { get; set; } = true;

    /// <summary>The name of the state that holds, or nothing before the object first appears.</summary>
    public string Current => _current?.Name ?? "";

    /// <summary>What holds in every state, unless the state says otherwise.</summary>
    public State Always { get; } = new("", null);

    /// <summary>The number by which a state or trigger can be named as well.</summary>
    public static int Hash(string name)
    {
        uint hash = 2166136261;
        foreach (char letter in name)
            hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }

    public State Add(string name, Clip? clip = null)
    {
        var state = new State(name, clip);
        _states.Add(state);
        return state;
    }

    /// <summary>Takes the way that this trigger opens, in this call. If there is none yet, the trigger waits for one.</summary>
    public void SetTrigger(string name) => SetTrigger(Hash(name));

    public void SetTrigger(int hash)
    {
        if (!Always.Knows(hash) && !_states.Exists(state => state.Knows(hash)))
            throw new ArgumentException($"No state of '{Object.Name}' knows this trigger.");
        _triggers.Add(hash);
        UseTriggers();
    }

    public void ResetTrigger(string name) => ResetTrigger(Hash(name));

    public void ResetTrigger(int hash) => _triggers.Remove(hash);

    public void ResetTriggers() => _triggers.Clear();

    /// <summary>Lets so much time pass for its clip.</summary>
    public void Advance(float seconds)
    {
        if (_current is not { } state)
            return;
        state.Clip?.Advance(seconds);
        // A call of the clip may have led on already.
        if (_current != state || state.Next == null || state.Clip is { IsPlaying: true })
            return;
        Enter(Find(state.Next));
        UseTriggers();
    }

    internal override void Move(float seconds)
    {
        if (IsAutomatic)
            Advance(seconds);
    }

    protected internal override void OnCreated()
    {
        if (_states.Count == 0)
            throw new InvalidOperationException($"The state machine of '{Object.Name}' has no states.");
        foreach (string next in _states.Prepend(Always).SelectMany(state => state.Leads))
            Find(next);
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (_current != null)
            return;
        Enter(_states[0]);
        UseTriggers();
    }

    State Find(string name) =>
        _states.Find(state => state.Name == name)
        ?? throw new InvalidOperationException($"The state machine of '{Object.Name}' has no state '{name}'.");

    void UseTriggers()
    {
        // Whoever sets a trigger while being told of a change only adds to the work of this loop.
        if (_isChanging || _current == null)
            return;
        while (NextByTrigger() is { } next)
            Enter(next);
    }

    State? NextByTrigger()
    {
        foreach (var (trigger, next) in _current!.Ways.Concat(Always.Ways))
            if (_triggers.Remove(trigger) && next != null)
                return Find(next);
        return null;
    }

    void Enter(State state)
    {
        var before = _current;
        before?.Clip?.Stop();
        _current = state;
        state.Clip?.Start();
        _reader ??= Object.Get<IAnimationStateReader>();
        _isChanging = true;
        try
        {
            if (before != null)
                _reader?.ExitedState(Hash(before.Name));
            _reader?.EnteredState(Hash(state.Name));
        }
        finally
        {
            _isChanging = false;
        }
    }

    /// <summary>One state and the ways out of it.</summary>
    public sealed class State
    {
        internal State(string name, Clip? clip) => (Name, Clip) = (name, clip);

        public string Name { get; }
        public Clip? Clip { get; }

        internal List<(int Trigger, string? Next)> Ways { get; } = [];
        internal string? Next { get; private set; }
        internal IEnumerable<string> Leads => Ways.Select(way => way.Next).Append(Next).OfType<string>();

        /// <summary>The trigger leads to this state.</summary>
        public State On(string trigger, string next)
        {
            Ways.Add((Hash(trigger), next));
            return this;
        }

        /// <summary>The trigger is used up here without leading anywhere.</summary>
        public State Ignore(string trigger)
        {
            Ways.Add((Hash(trigger), null));
            return this;
        }

        /// <summary>The end of the clip leads to this state.</summary>
        public State Then(string next)
        {
            Next = next;
            return this;
        }

        internal bool Knows(int trigger) => Ways.Exists(way => way.Trigger == trigger);
    }
}

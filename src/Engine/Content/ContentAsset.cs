namespace Roamly.Engine;

/// <summary>A piece of content that is loaded or being loaded, shared by all who asked for it.</summary>
sealed class ContentAsset(string key, Type type)
{
    readonly List<Action> _waiting = [];

    public string Key { get; } = key;
    public Type Type { get; } = type;

    /// <summary>Reads and decodes it away from the main thread.</summary>
    public Task<object> Work { get; set; } = null!;

    /// <summary>What it has loaded for itself and gives back with itself.</summary>
    public List<ContentAsset> Needs { get; } = [];

    /// <summary>How many handles and other assets hold it.</summary>
    public int Users { get; set; }

    /// <summary>Whether the main thread has been told.</summary>
    public bool IsDone { get; private set; }

    public void Tell(Action done)
    {
        if (IsDone)
            done();
        else
            _waiting.Add(done);
    }

    public void Finish()
    {
        if (IsDone)
            return;
        IsDone = true;
        foreach (var done in _waiting.ToArray())
            done();
        _waiting.Clear();
    }
}

namespace Roamly.Engine;

/// <summary>
/// A bundle that many threads read at once. It is opened for the first of them, and closed when it has been let go and nobody
/// reads any more.
/// </summary>
sealed class OpenBundle(Func<Bundle> open)
{
    readonly Lazy<Bundle> _bundle = new(open);

    /// <summary>Those who read now, and the list in which it stands.</summary>
    int _users = 1;

    /// <summary>The bytes of one file. Null if it has been closed already: then there is a newer one.</summary>
    public byte[]? Read(string key)
    {
        int users;
        do if ((users = Volatile.Read(ref _users)) == 0)
            return null;
        while (Interlocked.CompareExchange(ref _users, users + 1, users) != users);
        try
        {
            return _bundle.Value.Read(key);
        }
        finally
        {
            Release();
        }
    }

    /// <summary>Once by each user.</summary>
    public void Release()
    {
        if (Interlocked.Decrement(ref _users) == 0 && _bundle.IsValueCreated)
            _bundle.Value.Dispose();
    }
}

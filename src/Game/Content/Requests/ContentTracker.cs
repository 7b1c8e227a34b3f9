/*
 * Makes a content's state on the first question and hands out the same object from then on.
 */
namespace Code.Services.RemoteLoaderService;

/// <summary>The state of everything that was ever asked for.</summary>
sealed class ContentTracker
{
    readonly Dictionary<Content, ContentState> _states = [];

    public ContentState GetState(Content content)
    {
        if (!_states.TryGetValue(content, out var state))
            _states[content] = state = new();
        return state;
    }

    public void ForEachSubset(Content content, Action<Content> action)
    {
        // Copied first, so an action may call GetState, which can add keys.
        foreach (var known in _states.Keys.Where(known => known.IsProperSubsetOf(content)).ToArray())
            action(known);
    }
}

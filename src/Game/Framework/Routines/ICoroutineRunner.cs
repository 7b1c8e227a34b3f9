using System.Collections;

namespace Code.Utility;

/// <summary>Runs routines for objects that are no components, for the whole run of the game.</summary>
public interface ICoroutineRunner
{
    /// <summary>Starts a routine on behalf of a target, which can later stop all of its own at once.</summary>
    Routine StartCoroutine(IEnumerator routine, object? target = null);

    void StopCoroutine(IEnumerator routine);

    void StopAllCoroutinesForTarget(object target);
}

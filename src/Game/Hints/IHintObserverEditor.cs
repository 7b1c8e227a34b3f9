namespace Code.Core;

/// <summary>Lets a hint button be deaf for a while.</summary>
public interface IHintObserverEditor
{
    void StopObserve(HintType type);

    void StartObserve(HintType type);
}

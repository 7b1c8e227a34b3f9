namespace Code.Core;

/// <summary>Says what the cloud around a flying item is doing.</summary>
public interface ICollectItemAnimatorState : IAnimationStateReader
{
    CollectItemAnimator.AnimatorState State { get; }
}

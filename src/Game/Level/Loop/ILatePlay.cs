namespace Code.Logic;

/// <summary>A part of a level that begins when every <see cref="ILifecycle"/> plays.</summary>
public interface ILatePlay
{
    void LatePlay();
}

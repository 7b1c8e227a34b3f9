namespace Code.Airplane;

/// <summary>Celebrates that a place was finished.</summary>
public interface IMedalAnimation
{
    void InvokeMedalAnimation();
}

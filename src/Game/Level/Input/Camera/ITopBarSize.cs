namespace Code.Logic;

/// <summary>How much of the picture the top bar covers.</summary>
public interface ITopBarSize
{
    float GetHeight();
}

namespace Code.Logic;

public interface ITopBarSize
{
    event Action? Update;

    float GetHeight();
}

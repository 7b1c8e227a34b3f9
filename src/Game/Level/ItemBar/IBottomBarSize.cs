namespace Code.Logic;

public interface IBottomBarSize
{
    event Action? Update;

    float GetHeight();
}

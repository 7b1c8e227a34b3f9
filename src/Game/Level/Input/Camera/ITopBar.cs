namespace Code.Logic;

public interface ITopBar
{
    void AddHeight(float height);

    void RemoveHeight(float height);
}

namespace Code.Logic;

/// <summary>How much of the picture the top bar covers.</summary>
public sealed class TopBar(TopBar.Settings settings) : ITopBarSize, ITopBar
{
    float _height = settings.Size;

    public event Action? Update;

    public float GetHeight() => _height;

    public void AddHeight(float height)
    {
        _height += height;
        Update?.Invoke();
    }

    public void RemoveHeight(float height) => AddHeight(-height);

    public sealed class Settings
    {
        public float Size = 250;
    }
}

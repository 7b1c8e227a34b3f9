namespace Code.Logic;

/// <inheritdoc cref="ITopBarSize"/>
public sealed class TopBar(TopBar.Settings settings) : ITopBarSize
{
    public float GetHeight() => settings.Size;

    public sealed class Settings
    {
        public float Size = 250;
    }
}

namespace Code.Core.PvP;

/// <summary>The window in which somebody asks for a duel.</summary>
public interface IGameRequestFacade
{
    Button Agree { get; }

    Button Close { get; }

    SceneObject GetInstance();
}

/// <inheritdoc cref="IGameRequestFacade"/>
public sealed class GameRequestFacade : Component, IGameRequestFacade
{
    public PopUp PopUp = null!;

    public Button Agree { get; set; } = null!;

    public Button Close => PopUp.Window.Close!;

    public SceneObject GetInstance() => Object;
}

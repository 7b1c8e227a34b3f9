namespace Code.Logic;

public interface IMissClickObserver
{
    /// <summary>A tap at this point of the screen has met nothing.</summary>
    event Action<Vector2>? OnMissClicked;
}

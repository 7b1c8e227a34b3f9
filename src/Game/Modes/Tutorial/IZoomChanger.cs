namespace Code.Tutorial;

/// <summary>Shows how to step back from the picture, and waits until the player has done it.</summary>
public interface IZoomChanger
{
    void Show();
}

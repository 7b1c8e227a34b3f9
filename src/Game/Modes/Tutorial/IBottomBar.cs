namespace Code.Tutorial;

/// <summary>Shows what is looked for.</summary>
public interface IBottomBar
{
    void Show();
}

namespace Code.UI;

/// <summary>Shows how much of a level is found.</summary>
public interface IProgressBarFacade
{
    void UpdateProgressBar(int current, int max);

    void UpdateText(int current, int max);
}

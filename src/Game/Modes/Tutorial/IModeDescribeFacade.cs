namespace Code.Tutorial;

/// <summary>A window that tells the rule of the journey.</summary>
public interface IModeDescribeFacade
{
    Button Close { get; }
}

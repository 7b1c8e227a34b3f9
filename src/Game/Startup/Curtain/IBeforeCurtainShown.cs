namespace Code.Services.CurtainEventsService;

/// <summary>Is told that the curtain begins to close over its scene.</summary>
public interface IBeforeCurtainShown
{
    void BeforeCurtainShown();
}

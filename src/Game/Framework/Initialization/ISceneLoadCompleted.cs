namespace Code.Services.LateInitializeService;

/// <summary>Called when everything in its scene is initialized: play can begin.</summary>
public interface ISceneLoadCompleted
{
    void CompleteLoadScene();
}

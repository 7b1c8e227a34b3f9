namespace Roamly.Engine;

/// <summary>
/// The container of a scene. It stands on the root of the scene's template, before other components, so that everything below is
/// filled before it is created. Its hooks start with the scene's first frame.
/// </summary>
public sealed class SceneContext : Context
{
    /// <summary>What went wrong when it was built, if anything did.</summary>
    public Exception? Error { get; private set; }

    protected internal override void OnCreated()
    {
        var composition = App.Current.Composition;
        try
        {
            // Contexts further down start by themselves in the same first frame, after this one.
            Build(composition.ParentsOfScenes, null, composition.TellSceneInstalled, []);
        }
        catch (Exception error)
        {
            Error = error;
            throw;
        }
    }
}

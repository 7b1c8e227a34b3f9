namespace Code.Services.Postprocessing;

/// <summary>Gives the pictures of a camera their finish, as long as that is on.</summary>
public sealed class PostprocessingCameraController(IPostprocessingController postprocessing, Camera camera)
    : IInitializable,
        IDisposable
{
    public void Initialize()
    {
        postprocessing.OnStateChanged += Follow;
        Follow();
    }

    public void Dispose() => postprocessing.OnStateChanged -= Follow;

    void Follow() => camera.Finish = postprocessing.Profile;
}

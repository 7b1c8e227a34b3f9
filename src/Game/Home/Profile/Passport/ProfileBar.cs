namespace Code.UI.Passport;

/// <summary>Changes between faces and frames.</summary>
public sealed class ProfileBar(ProfileWindowFacade facade) : IInitializable, IDisposable
{
    public void Initialize()
    {
        facade.PictureGroup.Button.Clicked += ShowPictures;
        facade.FrameGroup.Button.Clicked += ShowFrames;
        ShowPictures();
    }

    public void Dispose()
    {
        facade.PictureGroup.Button.Clicked -= ShowPictures;
        facade.FrameGroup.Button.Clicked -= ShowFrames;
    }

    void ShowPictures() => Select(pictures: true);

    void ShowFrames() => Select(pictures: false);

    void Select(bool pictures)
    {
        facade.PictureGroup.Show(pictures);
        facade.FrameGroup.Show(!pictures);
    }
}

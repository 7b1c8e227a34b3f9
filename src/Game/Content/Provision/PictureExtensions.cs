namespace Code.Services.Addressables;

public static class PictureExtensions
{
    const float FadeTime = .35f;

    /// <summary>Shows a picture in its place as soon as it is here. One that has to come from afar fades in.</summary>
    public static IProvisionOpHandle ProvideTo(this IDownloadProvisionDescriptor<Sprite> picture, Image place)
    {
        bool isFromAfar = false;
        place.Enabled = false;
        return picture
            .WithDownloadHandler(_ => isFromAfar = true)
            .WithSuccessCallback(sprite =>
            {
                place.Sprite = sprite;
                place.Enabled = true;
                if (isFromAfar)
                    place.FadeTo(1, FadeTime).From(0);
            })
            .Provide();
    }
}

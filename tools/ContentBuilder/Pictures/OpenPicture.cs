using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// A picture as the player gets it, with all that is needed to hide things in it. To open it takes a while, so all jobs that need it at the
/// same time share it, and the last of them closes it.
/// </summary>
public sealed class OpenPicture : IDisposable
{
    readonly Lock _door = new();
    Lazy<SKBitmap>? _image;
    Lazy<HidingPlan>? _plan;
    int _users;

    public SKBitmap Image => _image!.Value;

    public HidingPlan Plan => _plan!.Value;

    /// <summary>Everybody who has entered disposes of it once.</summary>
    internal OpenPicture Enter(PictureJob job)
    {
        lock (_door)
            if (_users++ == 0)
                (_image, _plan) = (new(job.ReadImage), new(() => job.ReadPlan(Image)));
        return this;
    }

    public void Dispose()
    {
        lock (_door)
        {
            if (--_users > 0)
                return;
            if (_plan!.IsValueCreated)
                Plan.Dispose();
            if (_image!.IsValueCreated)
                Image.Dispose();
        }
    }
}

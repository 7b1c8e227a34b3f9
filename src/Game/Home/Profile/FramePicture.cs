namespace Code.UI.Passport;

/// <summary>Puts pictures of frames around faces. Most of them are larger than the place that they are made for.</summary>
static class FramePicture
{
    /// <summary>The pixels of that place.</summary>
    const float Place = 256;

    /// <param name="on">It hangs on an object that is as large as the place.</param>
    public static void Show(Sprite frame, Image on)
    {
        (on.Art, on.Sprite) = (null, frame);
        float width = ((RectTransform)on.Transform.Parent!).Width,
            beside = width * (frame.Part.Size.X / Place - 1) / 2,
            // The shadow falls downwards.
            shadow = width * (frame.Part.Size.Y - frame.Part.Size.X) / Place;
        on.Rect.Stretch(-beside, -beside - shadow, -beside, -beside);
    }
}

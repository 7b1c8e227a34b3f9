namespace Roamly.Illustration;

/// <summary>How things stand at a spot that the game puts there while it runs. All lengths are pixels of the picture.</summary>
/// <param name="Size">How large they are, beside those that it puts onto the ground.</param>
/// <param name="IsHeld">Whether something holds them: a window, a basket, somebody's hands. Then nothing lies flat.</param>
/// <param name="Rim">How far above the foot that goes which is in front of them there.</param>
/// <param name="Width">How wide the opening is through which they look.</param>
/// <param name="Holder">What holds them: whoever carries something has it in the hands.</param>
public readonly record struct Seat(float Size, bool IsHeld = false, int Rim = 0, int Width = 0, Holder Holder = Holder.None)
{
    /// <summary>
    /// So much of their height may be behind the rim, and so much of the opening may they fill, which is mostly aslant: low things stand
    /// higher there, and wide ones are smaller, but never less than so much of their size.
    /// </summary>
    const float Sunk = .34f,
        Filled = .9f,
        Smallest = .8f;

    /// <summary>How large a thing is here, and how far above the foot it stands, so that most of it can be seen.</summary>
    /// <param name="width">How wide it is on the ground.</param>
    /// <param name="height">How high it is there, above its foot.</param>
    /// <param name="share">How many times as large it is as others.</param>
    public (float Size, float Rise) Fit(float width, float height, float share = 1)
    {
        if (!IsHeld)
            return (Size * share, 0);
        float size = Math.Clamp(Filled * Width / width, Smallest * Size, Size) * share;
        return (size, MathF.Max(0, Rim - Sunk * height * size));
    }
}

namespace Roamly.ContentBuilder.Synth;

/// <summary>A key: degree 1 is the tonic, 8 the one above, 0 the step below.</summary>
sealed record Scale(int Tonic, int[] Steps)
{
    public static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11],
        Hijaz = [0, 1, 4, 5, 7, 8, 10];

    public int At(int degree)
    {
        int index = degree - 1,
            octave = (int)Math.Floor(index / (double)Steps.Length);
        return Tonic + octave * 12 + Steps[index - octave * Steps.Length];
    }
}

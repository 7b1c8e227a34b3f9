namespace Roamly.ContentBuilder.Synth;

static class Pitch
{
    public static double Hz(double midi) => 440 * Math.Pow(2, (midi - 69) / 12);

    /// <summary>Reads C4 (60), F#3, Bb5.</summary>
    public static int Parse(string name)
    {
        int pitch = "C D EF G A B".IndexOf(name[0]),
            i = 1;
        for (; i < name.Length && name[i] is '#' or 'b'; i++)
            pitch += name[i] == '#' ? 1 : -1;
        return pitch + 12 * (int.Parse(name[i..]) + 1);
    }
}

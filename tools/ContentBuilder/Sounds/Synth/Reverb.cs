namespace Roamly.ContentBuilder.Synth;

/// <summary>
/// A feedback delay network: four all-passes thicken the input, eight damped delay lines mixed by a Hadamard matrix
/// make the tail. It holds no modulation, so a loop that is pre-rolled comes out exactly periodic.
/// </summary>
sealed class Reverb
{
    static readonly double[] LineMs = [29.7, 34.9, 41.3, 46.7, 53.9, 60.1, 67.3, 74.9];
    readonly float[][] _lines = new float[8][];
    readonly int[] _at = new int[8];
    readonly double[] _gain = new double[8];
    readonly OnePole[] _damp = new OnePole[8];
    readonly AllPass[] _left,
        _right;
    readonly float[] _pre;
    int _preAt;
    Biquad _lowCutL = Biquad.HighPass(180),
        _lowCutR = Biquad.HighPass(180);

    /// <param name="seconds">The time in which the tail falls by 60 dB.</param>
    /// <param name="size">1 is a courtyard; 0.4 a small room.</param>
    /// <param name="brightHz">Where the tail starts to lose its highs.</param>
    public Reverb(double seconds, double size = 1, double brightHz = 4200, double preDelay = 0.012)
    {
        for (int i = 0; i < 8; i++)
        {
            int length = Math.Max(8, Rate.Samples(LineMs[i] * size / 1000)) | 1;
            _lines[i] = new float[length];
            _gain[i] = Math.Pow(10, -3.0 * length / Rate.Hz / seconds);
            _damp[i] = new OnePole(brightHz);
        }
        _left = Diffusers(1);
        _right = Diffusers(1.07);
        _pre = new float[Math.Max(1, Rate.Samples(preDelay)) * 2];

        AllPass[] Diffusers(double k) =>
            [new(4.77 * size * k, 0.7), new(3.59 * size * k, 0.7), new(12.73 * size * k, 0.6), new(9.31 * size * k, 0.6)];
    }

    public (double Left, double Right) Next(double left, double right)
    {
        (double l, double r) = (_pre[_preAt], _pre[_preAt + 1]);
        _pre[_preAt] = (float)left;
        _pre[_preAt + 1] = (float)right;
        _preAt = (_preAt + 2) % _pre.Length;
        l = _lowCutL.Next(l);
        r = _lowCutR.Next(r);
        for (int i = 0; i < 4; i++)
        {
            l = _left[i].Next(l);
            r = _right[i].Next(r);
        }

        Span<double> v = stackalloc double[8];
        for (int i = 0; i < 8; i++)
            v[i] = _damp[i].Next(_lines[i][_at[i]]) * _gain[i];
        double outL = v[0] - v[2] + v[4] - v[6],
            outR = v[1] - v[3] + v[5] - v[7];
        for (int step = 1; step < 8; step <<= 1)
        for (int i = 0; i < 8; i++)
            if ((i & step) == 0)
                (v[i], v[i + step]) = (v[i] + v[i + step], v[i] - v[i + step]);
        for (int i = 0; i < 8; i++)
        {
            _lines[i][_at[i]] = (float)(v[i] * 0.35355339 + ((i & 1) == 0 ? l : r) * 0.5);
            if (++_at[i] == _lines[i].Length)
                _at[i] = 0;
        }
        return (outL * 0.7, outR * 0.7);
    }

    sealed class AllPass(double ms, double gain)
    {
        readonly float[] _line = new float[Math.Max(4, Rate.Samples(ms / 1000))];
        int _at;

        public double Next(double x)
        {
            double delayed = _line[_at],
                into = x - gain * delayed;
            _line[_at] = (float)into;
            if (++_at == _line.Length)
                _at = 0;
            return delayed + gain * into;
        }
    }
}

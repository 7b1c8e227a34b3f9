using System.Runtime.Intrinsics;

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
    readonly Vector256<double> _gainLow,
        _gainHigh;
    readonly double _damp;

    /// <summary>What the lines gave last, without its highs: four lines in each.</summary>
    Vector256<double> _low,
        _high;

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
        var gain = new double[8];
        for (int i = 0; i < 8; i++)
        {
            int length = Math.Max(8, Rate.Samples(LineMs[i] * size / 1000)) | 1;
            _lines[i] = new float[length];
            gain[i] = Math.Pow(10, -3.0 * length / Rate.Hz / seconds);
        }
        (_gainLow, _gainHigh) = (Vector256.Create(gain, 0), Vector256.Create(gain, 4));
        _damp = OnePole.Share(brightHz);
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

        _low += _damp * (Vector256.Create(Line(0), Line(1), Line(2), Line(3)) - _low);
        _high += _damp * (Vector256.Create(Line(4), Line(5), Line(6), Line(7)) - _high);
        Vector256<double> low = _low * _gainLow,
            high = _high * _gainHigh;
        double outL = low[0] - low[2] + high[0] - high[2],
            outR = low[1] - low[3] + high[1] - high[3];
        (low, high) = (Blend(low), Blend(high));
        var into = Vector256.Create(l, r, l, r) * 0.5;
        Store(0, (low + high) * 0.35355339 + into);
        Store(4, (low - high) * 0.35355339 + into);
        return (outL * 0.7, outR * 0.7);
    }

    double Line(int i) => _lines[i][_at[i]];

    void Store(int first, Vector256<double> values)
    {
        for (int i = 0; i < 4; i++)
        {
            float[] line = _lines[first + i];
            ref int at = ref _at[first + i];
            line[at] = (float)values[i];
            if (++at == line.Length)
                at = 0;
        }
    }

    /// <summary>Sums and differences of neighbours, and then of pairs.</summary>
    static Vector256<double> Blend(Vector256<double> v)
    {
        v = Vector256.Shuffle(v, Vector256.Create(1L, 0, 3, 2)) + v * Vector256.Create(1.0, -1, 1, -1);
        return Vector256.Shuffle(v, Vector256.Create(2L, 3, 0, 1)) + v * Vector256.Create(1.0, 1, -1, -1);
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

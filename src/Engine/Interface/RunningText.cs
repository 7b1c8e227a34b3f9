using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// A short text that changes all the time, put together from prints of single letters. Each letter is asked for once; after that
/// a change makes no garbage.
/// </summary>
sealed class RunningText
{
    readonly Dictionary<char, (IArtwork Art, float Width)> _known = [];
    readonly List<(IArtwork, Box)> _laid = [];
    char[] _letters = new char[16];
    int _count;
    float _gap;
    Writing _manner;

    /// <summary>Takes the letters, and says whether they are others than before.</summary>
    public bool Set(ReadOnlySpan<char> letters)
    {
        if (letters.SequenceEqual(_letters.AsSpan(0, _count)))
            return false;
        if (letters.Length > _letters.Length)
            _letters = new char[letters.Length * 2];
        letters.CopyTo(_letters);
        _count = letters.Length;
        return true;
    }

    /// <summary>Another font writes other letters.</summary>
    public void Forget() => _known.Clear();

    public override string ToString() => new(_letters, 0, _count);

    public Vector2 Measure(Font font, Writing manner)
    {
        if (_manner != manner)
            Forget();
        _manner = manner;
        float width = 0;
        for (int i = 0; i < _count; i++)
            width += Letter(font, _letters[i]).Width + (i > 0 ? _gap : 0);
        return new(width, manner.Letters);
    }

    /// <summary>Every letter with its rectangle. All of them shrink if there is not enough room.</summary>
    public List<(IArtwork Letter, Box Place)> Lay(Font font, Writing manner, Box area)
    {
        float width = Measure(font, manner).X,
            scale = MathF.Min(1, area.Width / MathF.Max(1, width)),
            x = area.Min.X + (area.Width - width * scale) * (int)manner.Align / 2;
        _laid.Clear();
        for (int i = 0; i < _count; i++)
        {
            var (art, wide) = Letter(font, _letters[i]);
            _laid.Add((art, new(x, area.Centre.Y - manner.Letters * scale, wide * scale, manner.Letters * 2 * scale)));
            x += (wide + _gap) * scale;
        }
        return _laid;
    }

    (IArtwork Art, float Width) Letter(Font font, char letter)
    {
        if (_known.Count == 0)
            _gap = font.Write("00", _manner).Size.X - 2 * font.Write("0", _manner).Size.X;
        if (_known.TryGetValue(letter, out var known))
            return known;
        var art = font.Write(letter.ToString(), _manner);
        return _known[letter] = (art, art.Size.X);
    }
}

using System.Globalization;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// A line that the player writes. Pressed, it takes letters until Enter, until something else is pressed, or until Escape brings
/// back what was there before.
/// </summary>
public sealed class TextInput : Graphic, IPointerClick, ISubmit
{
    const float CaretWidth = 4;

    readonly SKPaint _paint = new();
    string _before = "";
    int _caret;
    bool _isCaretShown;

    /// <summary>Raised when it begins to take letters.</summary>
    public event Action? Selected;

    /// <summary>Raised with the text when the player has finished.</summary>
    public event Action<string>? Ended;

    public Label Label { get; set; } = null!;

    public int MostLetters { get; set; } = 24;

    public bool IsEditing { get; private set; }

    public string Text
    {
        get => Label.Text;
        set => Write(value, value.Length);
    }

    public void OnPointerClick(PointerData pointer) => Edit();

    public void OnSubmit() => Edit();

    /// <summary>Begins to take letters.</summary>
    public void Edit()
    {
        if (IsEditing || !IsLive)
            return;
        (IsEditing, _before, _caret) = (true, Text, Text.Length);
        App.Current.Interface.Selected = Object;
        App.Current.RawInput.WantsText = true;
        App.Current.Input.BeforeUpdate += Listen;
        Selected?.Invoke();
    }

    /// <summary>Stops taking letters.</summary>
    public void End()
    {
        if (!IsEditing)
            return;
        IsEditing = false;
        if (App.Current.Interface.Selected == Object)
            App.Current.Interface.Selected = null;
        App.Current.RawInput.WantsText = false;
        App.Current.Input.BeforeUpdate -= Listen;
        World.Changed();
        Ended?.Invoke(Text);
    }

    protected internal override void OnDisabled() => End();

    protected internal override void OnUpdate()
    {
        if (IsEditing && App.Current.Interface.Selected != Object)
            End();
        bool shown = IsEditing && (int)(App.Current.Clock.RealNow * 2) % 2 == 0;
        if (shown != _isCaretShown)
            World.Changed();
        _isCaretShown = shown;
    }

    internal override void Draw(Painter painter)
    {
        if (!_isCaretShown || Label.Font == null)
            return;
        var manner = new Writing(Label.Letters, Colour.White);
        float Length(string words) => words.Length == 0 ? 0 : Label.Font.Write(words, manner).Size.X;
        float whole = Length(Text),
            // Long words are drawn narrower.
            narrow = MathF.Min(1, Label.Rect.Width / MathF.Max(1, whole)),
            free = Label.Rect.Width - whole * narrow;
        var area = Label.Rect.Area;
        float x = area.Min.X + free * (int)Label.Align / 2 + Length(Text[.._caret]) * narrow + CaretWidth / 2,
            half = Label.Letters * .55f;
        _paint.ColorF = Label.Colour.Fade(painter.Alpha).Float;
        painter.Enter(Label.Transform);
        painter.Canvas.DrawRect(x, -area.Centre.Y - half, CaretWidth, 2 * half, _paint);
    }

    void Listen()
    {
        foreach (var report in App.Current.RawInput.Events)
            if (!IsEditing)
                return;
            else if (report.Kind == RawKind.Text && report.Text is { } letters && Count(Text + letters) <= MostLetters)
                Write(Text.Insert(_caret, letters), _caret + letters.Length);
            else if (report.Kind == RawKind.KeyPressed)
                Press(report.Key);
    }

    void Press(Key key)
    {
        switch (key)
        {
            case Key.Backspace:
                Write(Text.Remove(Before(_caret), _caret - Before(_caret)), Before(_caret));
                break;
            case Key.Delete:
                Write(Text.Remove(_caret, After(_caret) - _caret), _caret);
                break;
            case Key.Left:
                Write(Text, Before(_caret));
                break;
            case Key.Right:
                Write(Text, After(_caret));
                break;
            case Key.Home:
                Write(Text, 0);
                break;
            case Key.End:
                Write(Text, Text.Length);
                break;
            case Key.Escape:
                Write(_before, _before.Length);
                End();
                break;
            case Key.Enter:
                End();
                break;
        }
    }

    void Write(string text, int caret)
    {
        Label.Text = text;
        _caret = caret;
        Label.Object.World.Changed();
    }

    /// <summary>What people call letters: an accent or a part of a pair is none by itself.</summary>
    static int Count(string text) => StringInfo.ParseCombiningCharacters(text).Length;

    int Before(int place) => StringInfo.ParseCombiningCharacters(Text).LastOrDefault(start => start < place);

    int After(int place) =>
        StringInfo.ParseCombiningCharacters(Text).Where(start => start > place).DefaultIfEmpty(Text.Length).First();
}

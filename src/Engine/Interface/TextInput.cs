using System.Globalization;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// A line that the player writes. Pressed, it takes letters until Enter, until something else is pressed, or until Escape brings
/// back what was there before. What is there is selected at first, so that the first letter takes its place.
/// </summary>
public sealed class TextInput : Graphic, IPointerClick, ISubmit
{
    const float CaretWidth = 4,
        SelectionAlpha = .22f;

    readonly SKPaint _paint = new();
    string _before = "";

    /// <summary>What is selected lies between the two.</summary>
    int _caret,
        _anchor;

    bool _isCaretShown,
        _holdsShift,
        _holdsControl;

    /// <summary>Raised when it begins to take letters.</summary>
    public event Action? Selected;

    /// <summary>Raised with the text when the player has finished.</summary>
    public event Action<string>? Ended;

    public Label Label { get; set; } = null!;

    /// <summary>Shows as long as nothing is written.</summary>
    public Label? Hint { get; set; }

    public int MostLetters { get; set; } = 24;

    public bool IsEditing { get; private set; }

    public string Text
    {
        get => Label.Text;
        set => Write(value, value.Length);
    }

    /// <summary>A click on what is being written puts the caret there.</summary>
    public void OnPointerClick(PointerData pointer)
    {
        if (!IsEditing)
        {
            Edit();
            return;
        }
        float x = Label.Rect.ToLocal(pointer.Position).X;
        int caret = Starts.Append(Text.Length).MinBy(place => MathF.Abs(PlaceOf(place) - x));
        Select(caret, caret);
    }

    public void OnSubmit() => Edit();

    /// <summary>Begins to take letters.</summary>
    public void Edit()
    {
        if (IsEditing || !IsLive)
            return;
        (IsEditing, _before, _holdsShift, _holdsControl) = (true, Text, false, false);
        Select(0, Text.Length);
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
        if (!IsEditing || Label.Font == null)
            return;
        float middle = -Label.Rect.Area.Centre.Y,
            half = Label.Letters * .55f;
        painter.Enter(Label.Transform);
        if (First < Last)
            Fill(PlaceOf(First), PlaceOf(Last), SelectionAlpha);
        if (_isCaretShown)
            Fill(PlaceOf(_caret) + CaretWidth / 2, PlaceOf(_caret) + 1.5f * CaretWidth, 1);

        void Fill(float left, float right, float alpha)
        {
            _paint.ColorF = Label.Colour.Fade(painter.Alpha * alpha).Float;
            painter.Canvas.DrawRect(new(left, middle - half, right, middle + half), _paint);
        }
    }

    int First => Math.Min(_anchor, _caret);

    int Last => Math.Max(_anchor, _caret);

    int[] Starts => StringInfo.ParseCombiningCharacters(Text);

    /// <summary>Where the letter at this place of the text begins, in units of the label.</summary>
    float PlaceOf(int letter)
    {
        float whole = Length(Text),
            // Long words are drawn narrower.
            narrow = MathF.Min(1, Label.Rect.Width / MathF.Max(1, whole)),
            free = Label.Rect.Width - whole * narrow;
        return Label.Rect.Area.Min.X + free * (int)Label.Align / 2 + Length(Text[..letter]) * narrow;

        float Length(string words) => words.Length == 0 ? 0 : Label.Font!.Write(words, new(Label.Letters, Colour.White)).Size.X;
    }

    void Listen()
    {
        foreach (var report in App.Current.RawInput.Events)
            if (!IsEditing)
                return;
            else if (report.Kind == RawKind.Text && report.Text is { } letters)
                Insert(letters);
            else if (report.Kind is RawKind.KeyPressed or RawKind.KeyReleased)
                Follow(report.Key, report.Kind == RawKind.KeyPressed);
    }

    void Follow(Key key, bool isDown)
    {
        if (key == Key.Shift)
            _holdsShift = isDown;
        else if (key is Key.Control or Key.Alt)
            // Windows reports AltGr as both, and that writes letters.
            _holdsControl = isDown && key == Key.Control;
        else if (isDown && _holdsControl)
            Command(key);
        else if (isDown)
            Press(key);
    }

    void Command(Key key)
    {
        var computer = App.Current.Computer;
        if (key == Key.A)
            Select(0, Text.Length);
        if (key is Key.C or Key.X && First < Last)
            computer.Copy(Text[First..Last]);
        if (key == Key.X)
            Insert("");
        if (key == Key.V)
            Insert(string.Concat(computer.Paste().Where(static letter => !char.IsControl(letter))));
    }

    void Press(Key key)
    {
        bool isSelected = First < Last;
        switch (key)
        {
            case Key.Backspace:
                Erase(Before(_caret));
                break;
            case Key.Delete:
                Erase(After(_caret));
                break;
            case Key.Left:
                Go(isSelected && !_holdsShift ? First : Before(_caret));
                break;
            case Key.Right:
                Go(isSelected && !_holdsShift ? Last : After(_caret));
                break;
            case Key.Home:
                Go(0);
                break;
            case Key.End:
                Go(Text.Length);
                break;
            case Key.Escape:
                Text = _before;
                End();
                break;
            case Key.Enter:
                End();
                break;
        }
    }

    /// <summary>Moves the caret; with Shift the other end of the selection stays.</summary>
    void Go(int caret) => Select(_holdsShift ? _anchor : caret, caret);

    /// <summary>Takes away what is selected, or else all up to here.</summary>
    void Erase(int end)
    {
        if (First == Last)
            _anchor = end;
        Insert("");
    }

    /// <summary>Puts letters in the place of what is selected, as many as there is room for.</summary>
    void Insert(string letters)
    {
        string rest = Text.Remove(First, Last - First);
        while (letters.Length > 0 && Count(rest + letters) > MostLetters)
            letters = letters[..StringInfo.ParseCombiningCharacters(letters)[^1]];
        Write(rest.Insert(First, letters), First + letters.Length);
    }

    void Write(string text, int caret)
    {
        Label.Text = text;
        Hint?.Object.IsActive = text.Length == 0;
        Select(caret, caret);
    }

    void Select(int anchor, int caret)
    {
        (_anchor, _caret) = (anchor, caret);
        Label.Object.World.Changed();
    }

    /// <summary>What people call letters: an accent or a part of a pair is none by itself.</summary>
    static int Count(string text) => StringInfo.ParseCombiningCharacters(text).Length;

    int Before(int place) => Starts.LastOrDefault(start => start < place);

    int After(int place) => Starts.Where(start => start > place).DefaultIfEmpty(Text.Length).First();
}

using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine.Tests;

public sealed class InputWidgetTests : IDisposable
{
    static readonly Vector2 Middle = new(540, 960);

    readonly HeadlessHost _host = new();
    readonly SceneObject _box;

    public InputWidgetTests()
    {
        var canvas = new SceneObject("canvas", rectangle: true);
        canvas.Add<Canvas>();
        _box = new("box", canvas.Transform);
        _box.Rect.Size = new(400, 400);
        _box.Add<Blocker>();
        _host.Run();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_name_is_written_mended_and_handed_over_at_the_end()
    {
        var input = Field();
        var ended = new List<string>();
        input.Ended += ended.Add;
        input.Text = "Mir";
        _host.Tap(Middle);
        Assert.True(_host.App.RawInput.WantsText);
        Press(Key.End);
        Type("a👍🏽");
        Press(Key.Backspace);
        Press(Key.Home);
        Press(Key.Delete);
        Type("E");
        Assert.Equal("Eira", input.Text);
        Press(Key.Enter);
        Type("not heard");
        Assert.Equal(["Eira"], ended);

        _host.Tap(Middle);
        Type(" the Great");
        Press(Key.Escape);
        Assert.Equal("Eira", input.Text);

        _host.Tap(Middle);
        Type("Mo");
        _host.Tap(new(50, 50));
        _host.Run();
        Assert.Equal(["Eira", "Eira", "Mo"], ended);
        Assert.False(_host.App.RawInput.WantsText);
    }

    [Fact]
    public void What_is_selected_can_be_cut_and_makes_room_for_what_is_pasted()
    {
        string kept = "";
        (_host.App.Computer.Copy, _host.App.Computer.Paste) = (text => kept = text, () => kept + "\n");
        var input = Field();
        (input.Text, input.MostLetters) = ("Eira", 5);
        input.Edit();
        Press(Key.Home);
        With(Key.Shift, Key.Right, Key.Right);
        With(Key.Control, Key.X);
        Press(Key.End);
        With(Key.Control, Key.V, Key.V);
        Assert.Equal("raEiE", input.Text);
        With(Key.Control, Key.A, Key.V);
        _host.Tap(Middle);
        Type("-");
        Assert.Equal("E-i", input.Text);
    }

    [Fact]
    public void A_button_answers_the_last_finger_and_once_in_a_frame()
    {
        int clicks = 0;
        _box.Add<Button>().Clicked += () => clicks++;
        foreach (int finger in new[] { 1, 2 })
            _host.Press(Middle, finger);
        _host.Run();
        _host.Release(Middle, 1);
        _host.Run();
        Assert.Equal(0, clicks);
        _host.Release(Middle, 2);
        _host.Press(Middle);
        _host.Release(Middle);
        _host.Run();
        Assert.Equal(1, clicks);
        _host.Tap(Middle);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void No_more_letters_fit_than_allowed()
    {
        var input = Field();
        input.MostLetters = 3;
        input.Edit();
        foreach (string letter in new[] { "é", "e\u0301", "👨‍👩‍👧", "x" })
            Type(letter);
        Assert.Equal("ée\u0301👨‍👩‍👧", input.Text);
    }

    [Fact]
    public void A_slider_follows_the_pointer_and_tells_each_value_once()
    {
        var slider = _box.Add<Slider>(slider =>
            (slider.Knob, slider.Least, slider.Most) = (new SceneObject("knob", _box.Transform).Rect, 10, 20)
        );
        var values = new List<float>();
        slider.Changed += values.Add;
        _host.Tap(Middle);
        slider.Value = 15;
        _host.Drag(Middle, Middle + new Vector2(900, 0), frames: 2);
        Assert.Equal([15, 20], [values[0], values[^1]]);
        Assert.Equal(values.Distinct(), values);
        Assert.Equal(200, slider.Knob.LocalPosition.X);
    }

    [Fact]
    public void A_joystick_gives_a_way_of_at_most_one_and_springs_back()
    {
        var stick = _box.Add<Joystick>(stick => stick.Knob = new SceneObject("knob", _box.Transform).Rect);
        _host.Press(Middle + new Vector2(100, 0));
        _host.Run();
        Assert.Equal(new(.5f, 0), stick.Value);
        _host.Move(Middle + new Vector2(0, -900));
        _host.Run();
        Assert.Equal(new(0, -1), stick.Value);
        _host.Release(Middle);
        _host.Run();
        Assert.Equal(Vector2.Zero, stick.Value);
    }

    [Fact]
    public void Fonts_of_the_system_are_asked_for_their_letters()
    {
        Assert.Contains(SystemFonts.Files, file => SystemFonts.FirstMissing(file, "abcd") == null);
        Assert.Contains(SystemFonts.Files, file => SystemFonts.FirstMissing(file, "ab\uE123") == "\uE123");
        Assert.Throws<InvalidDataException>(() => SystemFonts.FirstMissing("no such file", "a"));
    }

    TextInput Field()
    {
        var label = new SceneObject("label", _box.Transform).Add<Label>(label => label.Font = new Squares());
        label.Rect.Width = 400;
        return _box.Add<TextInput>(input => input.Label = label);
    }

    void Type(string letters) => Report(new(RawKind.Text, Text: letters));

    void Press(Key key) => Report(new(RawKind.KeyPressed, Key: key));

    void With(Key held, params Key[] keys)
    {
        Press(held);
        Array.ForEach(keys, Press);
        Report(new(RawKind.KeyReleased, Key: held));
    }

    void Report(RawEvent happened)
    {
        _host.App.RawInput.Report(happened);
        _host.Run();
    }

    sealed record Squares : Font
    {
        public override IArtwork Write(string words, Writing manner) => new Row(words.Length * manner.Letters, manner.Letters);
    }

    sealed record Row(float Width, float Height) : IArtwork
    {
        public Vector2 Size => new(Width, Height);

        public Print Print(float pixelsPerUnit, Vector2 size, ArtState state) => new(SKImage.Create(new(1, 1)), new(0, 0, 1, 1));
    }
}

using System.Numerics;
using Roamly.Engine;
using SkiaSharp;
using Art = Roamly.Illustration.Interface;

namespace Code.UI.Look.Tests;

public sealed class LookTests : IDisposable
{
    readonly HeadlessHost _host = new(1080, 1920);

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(1080, 1920)]
    [InlineData(2560, 1080)]
    public void Everything_lies_where_the_design_says_however_deep_it_hangs(int width, int height)
    {
        _host.App.Screen.Resize(width, height);
        var screen = Screen();
        var window = screen.Window((90, 470, 900, 1010), "Settings", Art.Palette.Coral, Art.Palette.Sea);
        var row = window.Object.Layer("Rows").Image(new Art.Inset(), (140, 614, 800, 124));
        var label = row.Object.Label("Sounds", 290, 674, 50, align: TextAlign.Left, room: 420);
        _host.Run();
        Vector2 corner = new((_host.App.Screen.Width - 1080) / 2, 1920);
        AssertNear(corner + new Vector2(140 + 400, -(614 + 62)), row.Transform.Position);
        AssertNear(corner + new Vector2(290 + 210, -674), label.Transform.Position);
    }

    [Fact]
    public void A_part_has_measures_of_its_own()
    {
        var list = Screen().Group("List", (100, 200, 500, 500));
        Template cell = new(
            "cell",
            static root =>
            {
                Sheet.AsPart(root, 200, 100);
                root.Image(Art.Icons.Coin, 50, 20, 40);
            }
        );
        var coin = cell.Create(list.Transform).Transform.Children[0];
        _host.Run();
        AssertNear(new(-50, 30), coin.LocalPosition);
        var nowhere = new SceneObject("nowhere", rectangle: true);
        Assert.Throws<InvalidOperationException>(() => nowhere.Image(Art.Icons.Coin, 0, 0));
    }

    [Fact]
    public void Words_follow_the_language_and_stay_when_a_text_is_missing()
    {
        var texts = new Texts { ["play"] = "Play" };
        var screen = Screen();
        var play = screen.Label("play", 540, 500, 50);
        var plain = screen.Label(Words.Plain("play"), 540, 600, 50);
        var container = new Container();
        container.BindInstance<ILocalization>(texts);
        container.InjectTree(screen);
        Assert.Equal(("Play", "play"), (play.Text, plain.Text));
        texts["play"] = "Spielen";
        texts.Change();
        Assert.Equal("Spielen", play.Text);
        texts.Remove("play");
        texts.Change();
        Assert.Equal("Spielen", play.Text);
    }

    [Fact]
    public void A_name_in_a_text_can_have_its_own_colour()
    {
        Screen().Label(Words.Plain("<color=#F92357>officer Mira</color> challenges you"), 540, 960, 60, Art.Role.Bold);
        using var picture = _host.Picture();
        var red = Columns(picture, SKColor.Parse("#F92357"));
        var ink = Columns(picture, Art.Palette.Ink);
        Assert.True(red.Count > 50);
        Assert.True(ink.Count > 50);
        Assert.True(red[^1] < ink[0]);
    }

    static List<int> Columns(SKBitmap picture, SKColor colour) =>
        [.. Enumerable.Range(0, picture.Width).Where(x => Enumerable.Range(900, 120).Any(y => picture.GetPixel(x, y) == colour))];

    static SceneObject Screen()
    {
        var root = new SceneObject("screen", rectangle: true);
        root.Add<Canvas>();
        Sheet.AsScreen(root);
        return root;
    }

    static void AssertNear(Vector2 expected, Vector3 actual) =>
        Assert.True(Vector2.Distance(expected, new(actual.X, actual.Y)) < .01f, $"{actual} is not at {expected}");

    sealed class Texts : Dictionary<string, string>, ILocalization
    {
        public event Action? OnChangeLanguage;

        public string? GetLocalizedString(string id) => this.GetValueOrDefault(id);

        public void Change() => OnChangeLanguage?.Invoke();
    }
}

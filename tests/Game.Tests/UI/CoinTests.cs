using Roamly.Engine;

namespace Code.Tests;

public sealed class CoinTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly SoundFolder _sounds;
    readonly Image _from,
        _to;
    readonly Label _counter;
    readonly Ear _ear = new();
    readonly CoinCollectAnimator _coins;

    public CoinTests()
    {
        var canvas = new SceneObject("canvas", rectangle: true).Add<Canvas>();
        T Add<T>(float x)
            where T : Component, new()
        {
            var part = new SceneObject("part", canvas.Transform).Add<T>();
            part.Rect.AnchoredPosition = new(x, 0);
            part.Rect.Size = new(MathF.Abs(x), 50);
            return part;
        }
        (_from, _to, _counter) = (Add<Image>(-300), Add<Image>(100), Add<Label>(200));
        _counter.Text = "40";
        _sounds = new(_host, "sounds/coin_start", "sounds/coin_arrival");
        var start = _host.App.Content.Start();
        _host.RunUntil(() => start.IsDone);
        _coins = new(new(), _ear, new LocalizationService());
    }

    public void Dispose()
    {
        _host.Dispose();
        _sounds.Dispose();
    }

    [Fact]
    public void Each_coin_flies_into_the_counter_and_counts()
    {
        var flight = _coins.Animation(_from, _to, _counter, 1240, 10, default);
        Assert.Equal(10, _to.Transform.Children.Count);
        Assert.Equal(_from.Transform.Position, _to.Transform.Children[9].Position);
        // A jump, a pause and a flight last 1.25 seconds; the coins start a tenth of a second apart.
        _host.Run(74);
        Assert.Equal("40", _counter.Text);
        _host.Run(2);
        Assert.Equal("1,241", _counter.Text);
        _host.RunUntil(() => flight.IsCompleted);
        Assert.Equal(("1,250", 0), (_counter.Text, _to.Transform.Children.Count));
        Assert.True(flight.IsCompletedSuccessfully);
        _host.RunUntil(() => _ear.Heard.Count == 11);
        Assert.Single(_ear.Heard, "sounds/coin_start");
    }

    [Fact]
    public void No_coins_are_no_wait()
    {
        Assert.True(_coins.Animation(_from, _to, _counter, 40, 0, default).IsCompletedSuccessfully);
        Assert.Equal("40", _counter.Text);
    }

    [Fact]
    public void A_window_that_closes_meanwhile_is_not_told_of_an_arrival()
    {
        var flight = _coins.Animation(_from, _to, _counter, 40, 5, default);
        _host.Run(60);
        _coins.Dispose();
        _host.RunUntil(() => flight.IsCompleted);
        Assert.True(flight.IsCanceled);
        Assert.Equal("40", _counter.Text);
    }

    sealed class Ear : ISound
    {
        public List<string> Heard { get; } = [];

        public void Play(AudioClip clip) => Heard.Add(clip.Name);
    }
}

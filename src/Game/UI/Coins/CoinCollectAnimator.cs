namespace Code.Core.Coins;

/// <inheritdoc cref="ICoinCollectAnimator"/>
public sealed class CoinCollectAnimator(CoinCollectAnimator.Settings settings, ISound sound, ILocalization texts)
    : ICoinCollectAnimator,
        IDisposable
{
    readonly CancellationTokenSource _life = new();

    public async Task Animation(Image from, Image to, Label text, int before, int count, CancellationToken ct)
    {
        int now = before;
        var life = _life.Token;
        var flights = Enumerable
            .Range(0, Math.Max(0, count))
            .Select(i => Fly(from, to, count, () => Arrive(text, ++now)).Delay(settings.StartDelay * i / count).WaitForEnd(ct))
            .ToArray();
        sound.Play(settings.StartClip);
        await Step.All(flights);
        life.ThrowIfCancellationRequested();
    }

    /// <summary>Coins in flight stay where they are, and nobody learns that they have arrived.</summary>
    public void Dispose()
    {
        _life.CancelAndDispose();
        Tween.KillAll(this);
    }

    Sequence Fly(Image from, Image to, int count, Action arrive)
    {
        var coin = Coin(from, to);
        var scatter = Chance.InCircle() * MathF.Min(settings.MaxStartPositionCount, count) * settings.StartPositionNoiseStrength;
        return new Sequence()
            .Append(coin.MoveLocalTo(coin.LocalPosition + new Vector3(scatter, 0), settings.StartDuration).With(Ease.Out))
            .Wait(settings.WaitDelay)
            .Append(coin.MoveLocalXTo(0, settings.MoveDuration).With(Between(settings.MinX, settings.MaxX)))
            .Join(coin.MoveLocalYTo(0, settings.MoveDuration).With(Between(settings.MinY, settings.MaxY)))
            .Join(coin.ScaleTo(to.Rect.Size.X / coin.Size.X, settings.MoveDuration))
            .Of(this)
            .Then(() =>
            {
                coin.Object.Destroy();
                arrive();
            });
    }

    static RectTransform Coin(Image from, Image to)
    {
        var coin = new SceneObject("coin", to.Transform).Add<Image>();
        (coin.Art, coin.Sprite, coin.Fit, coin.TakesHits) = (from.Art, from.Sprite, from.Fit, false);
        coin.Rect.Size = from.Rect.Size;
        coin.Transform.Position = from.Transform.Position;
        coin.Transform.MoveToBack();
        return coin.Rect;
    }

    void Arrive(Label text, int now)
    {
        sound.Play(settings.FinishClip);
        text.Text = now.ToString("N0", texts.Culture);
        Tween.CompleteAll(text.Transform);
        text.Transform.ScaleTo(text.Transform.LocalScale * 1.08f, .05f).Repeat(Loop.YoYo, 2);
    }

    /// <summary>A line somewhere between two others, so that no two coins fly the same way.</summary>
    static Curve Between(Curve a, Curve b) =>
        new([
            .. a.Keys.Zip(
                b.Keys,
                (a, b) =>
                    new Curve.Key(
                        Chance.Range(a.Time, b.Time),
                        Chance.Range(a.Value, b.Value),
                        Chance.Range(a.In, b.In),
                        Chance.Range(a.Out, b.Out),
                        Chance.Range(a.InWeight, b.InWeight),
                        Chance.Range(a.OutWeight, b.OutWeight)
                    )
            ),
        ]);

    public sealed class Settings
    {
        /// <summary>How far a coin jumps aside at first, for each coin up to <see cref="MaxStartPositionCount"/>.</summary>
        public float StartPositionNoiseStrength = 1;

        public float MaxStartPositionCount = 1;

        /// <summary>Between these lies how each coin comes down or up ...</summary>
        public Curve MinY = Dive(.2f),
            MaxY = Dive(1);

        /// <summary>... and how it comes across.</summary>
        public Curve MinX = Dive(0),
            MaxX = Dive(.6f);

        /// <summary>Seconds of the jump aside.</summary>
        public float StartDuration = .25f;

        /// <summary>Seconds between the jump and the flight.</summary>
        public float WaitDelay = .25f;

        /// <summary>Seconds of the flight.</summary>
        public float MoveDuration = .75f;

        /// <summary>Seconds between the first coin and the last.</summary>
        public float StartDelay = 1;

        public ContentReference StartClip = new("sounds/coin_start"),
            FinishClip = new("sounds/coin_arrival");

        /// <summary>Ever faster, from this speed on.</summary>
        static Curve Dive(float start) => new(new(0, 0, Out: start), new(1, 1, In: 3));
    }
}

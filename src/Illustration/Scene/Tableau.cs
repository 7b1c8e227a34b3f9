namespace Roamly.Illustration;

/// <summary>A scene composed in the picture, on the ground or on a flat roof: its parts stand so many pixels beside and below its middle.</summary>
sealed class Tableau(Stage stage, float across, float down, Dice dice, float floor = 0)
{
    public Stage Stage => stage;
    public float Floor => floor;
    public Dice Dice => dice;

    public SKPoint At(float aside, float below) => Chart.Ground(across + aside, down + below + floor * View.Up);

    /// <summary>Keeps everybody else out of an oval around the middle.</summary>
    public Tableau Take(float wide, float high)
    {
        var middle = At(0, 0);
        stage.Happenings.Add(stage.At(middle.X, middle.Y, .8f));
        float reach = wide / View.Across / 2 + high / View.Down / 2;
        for (float x = middle.X - reach; x < middle.X + reach; x += .25f)
        for (float y = middle.Y - reach; y < middle.Y + reach; y += .25f)
        {
            var at = stage.At(x, y);
            float aside = (at.X - across) / wide,
                below = (at.Y - down) / high;
            if (aside * aside + below * below < 1)
                stage.Plot.Mark(x, y, x + .25f, y + .25f);
        }
        return this;
    }

    public Solid Person(
        float aside,
        float below,
        Act act,
        bool left = false,
        float size = 1,
        bool away = false,
        Feet feet = Feet.Shod
    )
    {
        var at = At(aside, below);
        return People.Add(stage, at.X, at.Y, floor, dice, act, size, away, left, feet: feet);
    }

    public Solid Stand(float aside, float below, float height, float halfWidth, float shadow, Action<Pen> draw)
    {
        var at = At(aside, below);
        return stage.Stand(at.X, at.Y, floor, .22f, height, halfWidth, shadow, draw);
    }

    /// <summary>Paint on the ground; the origin is the middle of the scene.</summary>
    public void Ground(Action<Pen> paint) => stage.Ground(pen => pen.Moved(across, down, () => paint(pen)));

    public void Offer(float aside, float below)
    {
        var at = At(aside, below);
        stage.Offer(at.X, at.Y, 0);
    }
}

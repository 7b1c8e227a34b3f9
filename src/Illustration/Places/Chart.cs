namespace Roamly.Illustration;

/// <summary>Composes in the picture instead of on the ground: all positions are picture pixels.</summary>
static class Chart
{
    /// <summary>The ground that is seen at a point of the picture.</summary>
    public static SKPoint Ground(float across, float down)
    {
        float right = (across - Stage.Origin.X) / View.Across,
            near = down / View.Down;
        return new((near + right) / 2, (near - right) / 2);
    }

    /// <summary>Puts a story at a point of the picture, with dice of its own, so that the others stay as they are.</summary>
    public static void Put(Stage stage, float across, float down, Action<Stage, float, float, Dice> story)
    {
        var at = Ground(across, down);
        story(stage, at.X, at.Y, new Dice((int)across));
    }

    /// <summary>
    /// Room for one thing more in the middle of a story, on something so high. It covers what stands up to so many pixels before this
    /// point. If it has a lean, in degrees, somebody holds it there or wears it.
    /// </summary>
    public static void Amid(
        Stage stage,
        float across,
        float down,
        float size = .66f,
        float before = 0,
        float? lean = null,
        float z = 0
    ) =>
        stage.Dice.Aside(() =>
        {
            var at = Ground(across, down + z * View.Up + before);
            stage.Add(at.X - .01f, at.Y - .01f, z, at.X + .01f, at.Y + .01f, z + .01f, margin: 60, draw: pen =>
            {
                if (lean is { } turn)
                    pen.Moved(across, down, 1, turn, false, () => pen.OfferHanging(default, size));
                else
                    pen.OfferAmong(new(across, down), size);
            });
        });

    /// <summary>
    /// Whoever stands on these feet holds or wears one thing more, before all else. In another moment of the place somebody else is there:
    /// then nobody does.
    /// </summary>
    public static void Owned(Stage stage, SKPoint feet, Holder holder, float across, float down, float size = .56f, float lean = 0)
    {
        if (stage.Solids.Exists(solid => solid.Foot is { } foot && SKPoint.Distance(foot, feet) < 3))
            stage.Dice.Aside(() =>
            {
                const float z = 16;
                var at = Ground(across, down + z * View.Up);
                stage.Add(at.X - .01f, at.Y - .01f, z, at.X + .01f, at.Y + .01f, z + .01f, margin: 60, draw: pen =>
                    pen.Moved(across, down, 1, lean, false, () => pen.Offer(holder, 0, 0, size, isSpare: true))
                );
            });
    }

    /// <summary>The same on the flat roof that is seen there.</summary>
    public static void AmidOnRoof(Stage stage, float across, float down, float size = .66f, float before = 0, float? lean = null)
    {
        bool IsOn(Solid house)
        {
            if (house.Eaves is not { } top)
                return false;
            var at = Ground(across, down + top * View.Up);
            return at.X > house.X0 && at.X < house.X1 && at.Y > house.Y0 && at.Y < house.Y1;
        }

        if (stage.Solids.Where(IsOn).MaxBy(house => house.X + house.Y) is { } seen)
            stage.On(seen, () => Amid(stage, across, down, size, before, lean, seen.Eaves!.Value));
    }

    /// <summary>Takes all ground that is seen where the condition holds.</summary>
    public static void Mark(Stage stage, Func<float, float, bool> holds)
    {
        for (float x = -20; x < 64; x += .25f)
        for (float y = -20; y < 64; y += .25f)
        {
            var at = stage.At(x + .125f, y + .125f);
            if (holds(at.X, at.Y))
                stage.Plot.Mark(x, y, x + .25f, y + .25f);
        }
    }
}

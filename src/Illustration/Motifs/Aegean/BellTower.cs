namespace Roamly.Illustration;

/// <summary>A tower with an open room at the top. Its bell is heavier than whoever rings it.</summary>
static class BellTower
{
    const float Wide = 1.7f,
        High = 4.2f,
        Room = 1.5f;

    public static void Build(Stage stage, float x, float y, Dice dice)
    {
        float right = x + Wide,
            front = y + Wide;
        stage.Plot.Mark(x - .2f, y - .2f, right + .4f, front + 1);
        stage.CastBox(x, y, right, front, 5);
        var tower = stage.Add(x, y, 0, right, front, High, margin: 24, pen =>
        {
            pen.Box(x - .12f, y - .12f, 0, right + .12f, front + .12f, .25f, "#e9e0d6", 2.2f);
            pen.Box(x, y, .25f, right, front, High - .15f, BlueDomes.White, 2.3f);
            pen.OnLeftWall(x, front, High - .15f, () => Niches(pen, true));
            pen.OnRightWall(right, front, High - .15f, () => Niches(pen, false));
            pen.Box(x - .14f, y - .14f, High - .15f, right + .14f, front + .14f, High, BlueDomes.White, 2.2f, Hex("#dcd4dc"));
        });
        stage.Lamp(x + .8f, front + .4f, 1, 240, "#ffc27a", .3f, tower);
        stage.On(tower, () =>
        {
            Pillar(stage, x, y);
            Pillar(stage, x, front - .3f);
            stage.Stand(x + Wide / 2, front - .15f, High, .09f, Room, halfWidth: 30, shadow: 0, Bell);
            Pillar(stage, right - .3f, y);
            stage.Offer(right - .25f, y + .85f, High, Surface.Roof);
            Pillar(stage, right - .3f, front - .3f);
            Roof(stage, x, y, right, front);
        });
        Ringer(stage, x + .55f, front + .42f, dice);
        stage.Offer(right + .3f, front - .5f, 0);
    }

    /// <summary>A door, and above it openings with a ledge, where pigeons live in other years.</summary>
    static void Niches(Pen pen, bool door)
    {
        string dark = pen.Theme.Night ? "#ffcf84" : "#55608a";
        foreach (float top in new[] { 34f, 104f })
        {
            pen.Shape($"M37 {top + 38} V{top + 13} Q51 {top - 7} 65 {top + 13} V{top + 38} Z", dark, 2.1f, 0);
            pen.Rect(32, top + 37, 38, 7, BlueDomes.White, 1, 1.8f, 2);
        }
        if (door)
            pen.Shape("M33 228 V184 Q51 156 69 184 V228 Z", BlueDomes.Blue, 2.2f, 4);
        pen.Flat(Rounded(0, 220, Wide * 60, 8, 0), door ? Hex("#7fb2dc") : pen.Darker("#7fb2dc"));
    }

    static void Pillar(Stage stage, float x, float y) =>
        stage.Add(x, y, High, x + .3f, y + .3f, High + Room, margin: 10, pen =>
            pen.Box(x, y, High, x + .3f, y + .3f, High + Room, BlueDomes.White, 2.1f)
        );

    static void Bell(Pen pen)
    {
        pen.Line("M0 -92 V-50", "#8a5a3c", 5);
        if (pen.Theme.Night)
        {
            // So late, he only strikes the gong.
            pen.Oval(0, -32, 21, 22, "#c9823a", 2.2f, 5);
            pen.Oval(0, -32, 11, 12, "#e8b23e", 1.8f, 0);
            return;
        }
        pen.Moved(0, -52, 1, 14, false, () =>
        {
            pen.Oval(3, 33, 4, 4.4f, "#9a6a2e", 1.6f, 0);
            pen.Shape("M-22 30 Q-13 20 -13 6 Q-11 -4 0 -4 Q11 -4 13 6 Q13 20 22 30 Q0 38 -22 30 Z", "#e8b23e", 2.2f, 6);
        });
    }

    static void Roof(Stage stage, float x, float y, float right, float front)
    {
        const float from = High + Room;
        var roof = stage.Add(x - .12f, y - .12f, from, right + .12f, front + .12f, from + 1.7f, margin: 20, pen =>
        {
            pen.Box(x - .12f, y - .12f, from, right + .12f, front + .12f, from + .28f, BlueDomes.White, 2.2f);
            BlueDomes.Dome(pen, pen.At((x + right) / 2, (y + front) / 2, from + .3f), .78f, BlueDomes.Blue);
        });
        roof.Widen(0, 20, 0, 0);
    }

    /// <summary>The rope goes up again, and so does the boy.</summary>
    static void Ringer(Stage stage, float x, float y, Dice dice)
    {
        int boy = dice.Seed();
        float top = High * View.Up + 28;
        var ringer = stage
            .Stand(x, y, 0, .2f, High + .4f, halfWidth: 52, shadow: .2f, pen =>
            {
                // Over the ledge, and to the clapper.
                pen.Rod($"M14 -162 L45 {-top}", "#f2dca8", 2.2f);
                pen.Moved(0, -98, () => Cast.Draw(pen, new Dice(boy), new Role(Hanging) { Size = .78f, Woman = false }));
                pen.Rod("M14 -156 Q20 -120 12 -98 Q8 -76 16 -34", "#f2dca8", 2.2f);
            });
        ringer.IsPerson = true;
        ringer.Widen(0, 24, 0, 0);
        People.Add(stage, x - .75f, y + .2f, 0, dice, Act.Cheer, 1, toLeft: false);
    }

    static readonly Pose Hanging = new(new(18, -8), new(19, -19))
    {
        NearFoot = new(-20, -8),
        FarFoot = new(15, -12),
        Lean = -7,
        Nod = -10,
    };
}

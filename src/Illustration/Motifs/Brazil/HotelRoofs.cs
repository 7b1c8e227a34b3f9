namespace Roamly.Illustration;

/// <summary>What the guests and the staff do on top of the hotels, where no manager ever comes.</summary>
static class HotelRoofs
{
    public static void Open(Stage stage, Dice dice)
    {
        bool isFirst = true;
        foreach (var hotel in stage.Solids.FindAll(solid => solid.Motif is nameof(Hotels.Round) or nameof(Hotels.Palace)))
            stage.On(hotel, () =>
            {
                float top = hotel.Z1 - .3f;
                if (hotel.Motif == nameof(Hotels.Palace))
                    Laundry(stage, hotel, top, dice);
                else
                {
                    Sunbathers(stage, hotel, top - .6f, dice);
                    stage.Stand(hotel.X, hotel.Y, top, .4f, 1.7f, halfWidth: 90, shadow: 0, isFirst ? Ballet : Duck);
                    isFirst = false;
                }
            });
    }

    /// <summary>It was only one sock.</summary>
    static void Laundry(Stage stage, Solid palace, float z, Dice dice)
    {
        float x0 = palace.X0 + 2.2f,
            x1 = palace.X1 - 1,
            y = palace.Y0 + 1.1f;
        stage.Add(x0, y - .04f, z, x1, y + .04f, z + 1.45f, margin: 14, pen =>
        {
            for (int post = 0; post < 3; post++)
                pen.Limb("#a87a50", 4, pen.At(x0 + (x1 - x0) * post / 2, y, z), pen.At(x0 + (x1 - x0) * post / 2, y, z + 1.4f));
            pen.Stroke(OpenLine(pen.At(x0, y, z + 1.4f), pen.At(x1, y, z + 1.4f)), pen.Theme.Ink, 1.8f);
            for (int sheet = 0; sheet < 5; sheet++)
            {
                var cloth = Mix(Hex("#ffd6e4"), Hex("#ff86b0"), sheet / 4f);
                pen.OnLeftWall(x0 + .08f + (x1 - x0) * sheet / 5, y, z + 1.4f, () =>
                {
                    pen.Shape("M0 0 H38 Q41 34 37 62 Q18 68 -1 61 Q3 30 0 0 Z", cloth, 1.9f, 5);
                    pen.Line("M10 4 Q13 34 9 56 M27 4 Q30 30 26 58", pen.Darker(cloth, .5f), 2);
                });
            }
        });
        stage.Stand(x1 - 2.3f, y + .8f, z, .25f, .7f, halfWidth: 40, shadow: .3f, pen =>
        {
            pen.Oval(0, -20, 30, 10, "#8a5a34", 2, 0);
            pen.Shape("M-28 -20 Q-24 -36 -10 -30 Q4 -38 14 -30 Q26 -32 28 -20 Q0 -4 -28 -20 Z", "#ffe4ee", 1.9f, 3);
            pen.OfferAmong(new(6, -15), .6f);
            pen.Shape("M-30 -20 Q0 -6 30 -20 L24 2 Q0 10 -24 2 Z", "#d9a05c", 2.1f, 4);
            pen.Line("M-27 -10 Q0 3 27 -10", "#8a5a34", 1.8f);
        });
        var holding = new Pose(Point(-10, 24), Point(27, -12)) { Arms = 1.1f, Mood = Mood.Amazed, Holds = Sock };
        Cast.Add(stage, x1 - 1.5f, y + .7f, z, dice, new Role(holding) { Coat = Hex("#fffaf0"), Plain = true });
        People.Add(stage, x1 - .1f, y + 1, z, dice, Act.Cheer, 1, toLeft: true);
    }

    static void Sock(Pen pen, Grip grip) => pen.Moved(grip.Far.X, grip.Far.Y, () => pen.Shape("M-5 -3 H6 V15 L16 23 Q14 31 5 28 L-5 20 Z", "#e0303f", 1.8f, 2));

    static void Sunbathers(Stage stage, Solid tower, float z, Dice dice)
    {
        float reach = (tower.X1 - tower.X0) * .53f;
        foreach (var (aside, near, left) in new[] { (-.12f, 1f, false), (1f, -.12f, true) })
        {
            float x = tower.X + reach * aside,
                y = tower.Y + reach * near;
            RoofScenes.Rug(stage, x, y, z, .9f, .56f, dice.Pick(stage.Theme.Awnings));
            Cast.Add(stage, x, y + .08f, z, dice, BeachLife.Bather(left ? BeachLife.Leaning : BeachLife.Reading), left);
        }
    }

    /// <summary>Water ballet on Thursdays. One of them has not heard the music.</summary>
    static void Ballet(Pen pen)
    {
        string[] skins = ["#8a5436", "#e7ab7d", "#6f432c", "#f0bd93"];
        var places = new[] { (-46f, -2f), (-17f, -14f), (17f, -14f), (46f, -2f) };
        for (int i = 0; i < places.Length; i++)
            pen.Moved(places[i].Item1, places[i].Item2, () =>
            {
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Limb(skins[i], 7.4f, Point(side * 4, 4), Point(side * 4, -16), Point(side * 7, -36));
                    pen.Moved(side * 7, -38, 1, 0, side < 0, () => pen.Shape("M-4 2 V-5 Q6 -10 12 -7 Q10 -1 4 2 Z", skins[i], 1.7f, 1));
                }
                pen.Flat(Ellipse(0, 3, 15, 4.6f), SKColors.White);
            });
        pen.Moved(0, 20, () => Afloat.Wader(pen, new Dice(31), BeachLife.Bather(Poses.HandsUp with { Mood = Mood.Amazed }, size: .8f), false, 50));
    }

    /// <summary>The pool is closed: it is full.</summary>
    static void Duck(Pen pen)
    {
        const string yellow = "#ffcf3a";
        pen.Shape("M-60 -12 L-74 -44 Q-50 -44 -38 -38 Q0 -44 20 -40 Q60 -34 56 -4 Q40 18 -6 16 Q-50 14 -60 -12 Z", yellow, 2.5f, 9);
        // Between its wings.
        pen.OfferAmong(new(-12, -20), .6f);
        pen.Shape("M-34 -22 Q-10 -34 14 -18 Q4 4 -18 0 Q-32 -6 -34 -22 Z", pen.Lighter(Hex(yellow), .3f), 2, 3);
        pen.Oval(30, -66, 30, 28, yellow, 2.5f, 8);
        pen.Shape("M54 -74 Q74 -74 80 -64 Q72 -54 54 -56 Z", "#ff8a3a", 2.1f, 3);
        pen.Oval(40, -72, 6, 7, SKColors.White, 1.7f, 0);
        pen.Flat(Ellipse(42, -71, 3, 4), pen.Theme.Ink);
        pen.Line("M-62 6 Q0 34 62 4", SKColors.White.Fade(.9f), 4.4f);
    }
}

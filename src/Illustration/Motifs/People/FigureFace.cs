namespace Roamly.Illustration;

/// <summary>The face of a figure: eyes, brows and a mouth that tell its mood.</summary>
sealed partial class Figure
{
    static readonly SKColor White = Hex("#fffaf0"),
        Tongue = Hex("#a8434a"),
        Heart = Hex("#e8344a"),
        Gold = Hex("#e9bd5c");

    /// <summary>Where something happens, faces speak louder, so that they can be read from afar.</summary>
    float Loud => pose.IsMoved ? 1.32f : look.Child ? 1.16f : 1.06f;

    bool IsDark => look.Skin.Red < 170;

    /// <summary>Whatever is fine in a face. On dark skin, only black can be seen.</summary>
    SKColor Fine(SKColor ink) => IsDark ? Mix(ink, SKColors.Black, .7f) : ink;

    void Face()
    {
        float middle = pose.Turned switch
        {
            Turned.Half => 4.2f,
            Turned.Side => 7.4f,
            _ => 0,
        };
        bool side = pose.Turned == Turned.Side;
        pen.Faces?.Invoke(pen.Canvas.TotalMatrix.MapRect(SKRect.Create(middle - 9, -4, 18, 17)));
        float luck = dice.Roll();
        var mood = pose.Mood ?? Moods.For(pose, luck);
        bool whistles = !dice.Chance(.85f);
        var cheek = Hex("#ef7d6c").Fade(mood is Mood.InLove or Mood.Laughing ? .75f : .5f);
        pen.Oval(middle - (side ? 4 : 8), 5.4f, 3, 1.9f, cheek, outline: 0, shade: 0);
        if (!side)
        {
            pen.Oval(middle + 7.4f, 5.4f, 2.4f, 1.8f, cheek, outline: 0, shade: 0);
            pen.Line($"M{middle + .6f} 1.6 q2.4 1.8 0 3", pen.Darker(look.Skin, 1.7f), 1.5f);
        }
        foreach (float x in side ? [middle] : new[] { middle - 5.2f, middle + 5 })
            Eye(x, mood, outer: x < middle ? -1 : 1);
        if (look.Beard)
            pen.Shape(
                $"M{(side ? -5 : -13)} 3 Q-12 15 2 16 Q14 15 13.5 3 Q{middle + 6} 8 {middle} 6.6 Q{middle - 8} 8 "
                    + $"{(side ? -5 : -13)} 3 Z",
                look.HairColour,
                1.5f,
                2
            );
        pen.Moved(side ? middle - .8f : middle, 8, scale: side ? MathF.Min(Loud, 1.1f) : Loud, turn: 0, mirrored: false, () =>
            Mouth(mood, whistles)
        );
        if (mood == Mood.InLove && !look.Child)
            pen.Shape("M20 -15 Q11 -21 13 -26 Q17 -30 20 -25 Q23 -30 27 -26 Q29 -21 20 -15 Z", Heart, 1.4f, 0);
    }

    void Eye(float x, Mood mood, float outer) =>
        pen.Moved(x, .4f, scale: pose.Turned == Turned.Side ? MathF.Min(Loud, 1.1f) : Loud, turn: 0, mirrored: false, () =>
        {
            var ink = Fine(pen.Theme.Ink);
            switch (mood)
            {
                case Mood.Happy or Mood.Laughing or Mood.InLove:
                    pen.Line("M-2.7 1.2 Q0 -3.4 2.7 1.2", ink, 1.8f);
                    break;
                case Mood.Winking when outer > 0:
                    pen.Line("M-2.9 -.6 Q0 2.6 2.9 -.8", ink, 1.8f);
                    break;
                case Mood.Sleepy or Mood.Proud:
                    pen.Line("M-2.7 -.4 Q0 2.8 2.7 -.4", ink, 1.8f);
                    break;
                case Mood.Glancing or Mood.Amazed or Mood.Shouting or Mood.Wondering:
                    // From the side there is only one eye, and much white would make it stare.
                    bool side = pose.Turned == Turned.Side;
                    float aside = side ? .35f : .7f;
                    pen.Oval(0, 0, side ? 2.1f : 2.6f, mood == Mood.Amazed ? 3.1f : 2.8f, White, outline: 0, shade: 0);
                    pen.Oval(pose.Gaze.X * aside, pose.Gaze.Y * aside, 1.8f, 2.3f, ink, outline: 0, shade: 0);
                    break;
                default:
                    pen.Oval(0, .2f, 1.8f, 2.5f, ink, outline: 0, shade: 0);
                    break;
            }
            if (look.Glasses)
                Glasses(IsDark ? Gold : ink);
            var brow = Fine(pen.InkFor(look.HairColour));
            if (mood == Mood.Cross)
                pen.Line($"M-3 {-3.6f + outer * 1.4f} L3 {-3.6f - outer * 1.4f}", brow, 1.8f);
            else if (mood == Mood.Wondering)
                pen.Line(outer > 0 ? "M-2.8 -6.2 q2.8 -2.4 5.4 .2" : "M-2.8 -4 L2.8 -3.6", brow, 1.7f);
            else
                pen.Line($"M-2.4 {BrowOf(mood)} q2.4 -1.8 4.8 -.4", brow, 1.3f);
        });

    void Glasses(SKColor ink)
    {
        bool side = pose.Turned == Turned.Side;
        using var glass = Ellipse(side ? .8f : 0, .2f, side ? 2.8f : 4, 4);
        pen.Stroke(glass, ink, 1.1f, exact: true);
        if (side)
            pen.Line("M-2 -.6 L-9 -1.4", ink, 1.1f);
    }

    static float BrowOf(Mood mood) =>
        mood switch
        {
            Mood.Amazed or Mood.Shouting => -6.4f,
            Mood.Glancing or Mood.Proud => -5.6f,
            _ => -4.8f,
        };

    void Mouth(Mood mood, bool whistles)
    {
        var lips = Fine(pen.InkFor(look.Beard ? look.HairColour : look.Skin));
        switch (mood)
        {
            case Mood.Laughing:
                pen.Shape("M-4.4 -1.6 Q0 -.6 4.4 -1.6 Q3.8 4 0 4 Q-3.8 4 -4.4 -1.6 Z", Tongue, 1.1f, 0);
                pen.Line("M-3 -.6 Q0 .2 3 -.6", White, 1.5f);
                break;
            case Mood.Shouting:
                pen.Shape("M-3.8 -1.4 Q0 -3 3.8 -1.4 Q5 4.8 0 5 Q-5 4.8 -3.8 -1.4 Z", Tongue, 1.1f, 0);
                pen.Line("M-2.6 -1 Q0 -1.8 2.6 -1", White, 1.4f);
                break;
            case Mood.Wondering:
                pen.Line("M-1.6 1.4 Q1.6 1.6 3.4 -.4", lips, 1.7f);
                break;
            case Mood.Cheeky:
                pen.Shape("M.2 .8 L4 .4 Q4.6 4.8 2.6 5 Q.4 5 .2 .8 Z", Hex("#ee7f86"), 1, 0);
                pen.Line("M-4 -.6 Q0 2.6 4.4 -.4", lips, 1.7f);
                break;
            case Mood.Amazed:
                pen.Oval(0, 1.4f, 2.3f, 3, Tongue, 1, 0);
                break;
            case Mood.Sleepy:
                pen.Oval(0, 1, 2.6f, 2, Tongue, 1, 0);
                break;
            case Mood.Cross:
                // On dark skin, a strong line right below the nose would be a moustache.
                if (IsDark && look.Woman)
                    pen.Line("M-2 2.6 Q0 1 2 2.6", lips, 1.3f);
                else
                    pen.Line("M-3.2 1.8 Q0 -1.4 3.2 1.8", lips, 1.7f);
                break;
            case Mood.Happy or Mood.Proud or Mood.InLove or Mood.Winking:
                pen.Line("M-4 -1.2 Q0 3.8 4 -1.2", lips, 1.7f);
                break;
            default:
                if (whistles)
                    pen.Oval(0, .4f, 1.8f, 2, Tongue, 1, 0);
                else
                    pen.Line("M-3 -.4 Q0 2.4 3 -.4", lips, 1.5f);
                break;
        }
    }
}

/*
 * Builds tweens that bring a property of a target to a goal in so many seconds, ready to be
 * returned, chained or put into a Sequence. The plain ones hand the goal, a getter and a setter to
 * a Make overload, which adds the interpolation for that value type and creates a ValueTween; the
 * quaternion turn creates its own with Slerp. CircleBy and Shake run a number up from 0 instead
 * and work out the place from it, relative to a starting place that they capture at their first
 * write.
 */
using System.Numerics;

namespace Roamly.Engine;

/// <summary>The tweens of places, sizes and looks. They start from where the target is when their turn comes.</summary>
public static class Moves
{
    public static Tween<Vector3> MoveTo(this Transform target, Vector3 world, float seconds) =>
        Make(target, world, seconds, static t => t.Position, static (t, value) => t.Position = value);

    /// <summary>
    /// Reads the position anew at each write and replaces only Y, so X and Z stay free for whatever
    /// else moves the target meanwhile.
    /// </summary>
    public static Tween<float> MoveYTo(this Transform target, float world, float seconds) =>
        Make(target, world, seconds, static t => t.Position.Y, static (t, y) => t.Position = t.Position with { Y = y });

    /// <summary>
    /// Writes all three axes together, so beside a single-axis tween of the same target the later
    /// write decides that axis.
    /// </summary>
    public static Tween<Vector3> MoveLocalTo(this Transform target, Vector3 place, float seconds) =>
        Make(target, place, seconds, static t => t.LocalPosition, static (t, value) => t.LocalPosition = value);

    /// <summary>
    /// Leaves Y and Z as it finds them. Joined with MoveLocalYTo under a different ease, it bends
    /// the path into a curve.
    /// </summary>
    public static Tween<float> MoveLocalXTo(this Transform target, float x, float seconds) =>
        Make(
            target,
            x,
            seconds,
            static t => t.LocalPosition.X,
            static (t, x) => t.LocalPosition = t.LocalPosition with { X = x }
        );

    public static Tween<float> MoveLocalYTo(this Transform target, float y, float seconds) =>
        Make(
            target,
            y,
            seconds,
            static t => t.LocalPosition.Y,
            static (t, y) => t.LocalPosition = t.LocalPosition with { Y = y }
        );

    public static Tween<Vector2> MoveAnchoredTo(this RectTransform target, Vector2 place, float seconds) =>
        Make(target, place, seconds, static t => t.AnchoredPosition, static (t, value) => t.AnchoredPosition = value);

    /// <summary>
    /// Y is read back at each write, so this can run side by side with MoveAnchoredYTo.
    /// </summary>
    public static Tween<float> MoveAnchoredXTo(this RectTransform target, float x, float seconds) =>
        Make(
            target,
            x,
            seconds,
            static t => t.AnchoredPosition.X,
            static (t, x) => t.AnchoredPosition = t.AnchoredPosition with { X = x }
        );

    public static Tween<float> MoveAnchoredYTo(this RectTransform target, float y, float seconds) =>
        Make(
            target,
            y,
            seconds,
            static t => t.AnchoredPosition.Y,
            static (t, y) => t.AnchoredPosition = t.AnchoredPosition with { Y = y }
        );

    /// <summary>Travels on a circle around a point between the anchors, by so many degrees counter-clockwise.</summary>
    public static Tween<float> CircleBy(this RectTransform target, Vector2 centre, float degrees, float seconds)
    {
        // The way from the centre to the target, taken at the first write rather than here,
        // because the target may still move before the tween's turn comes.
        Vector2? arm = null;
        // The tween runs the angle from 0 to the given degrees, and each write turns the same
        // first arm, so rounding errors don't add up. With the centre at (0, 0) and the target at
        // (10, 0), an angle of 90 gives (0, 10).
        return Make(
            target,
            degrees,
            seconds,
            static _ => 0,
            (t, angle) =>
                t.AnchoredPosition =
                    centre
                    + Vector2.Transform(
                        arm ??= t.AnchoredPosition - centre,
                        Matrix3x2.CreateRotation(float.DegreesToRadians(angle))
                    )
        );
    }

    /// <summary>Jerks the target about its place, less and less.</summary>
    /// <param name="strength">How far it gets from its place at the beginning.</param>
    /// <param name="jerks">How many a second.</param>
    public static Tween<float> Shake(this Transform target, float seconds, float strength, int jerks = 10)
    {
        // Offsets from the resting place, one more than there are jerks; the first and last stay
        // zero so that the shake begins and ends there. Half a second at 10 jerks gives 6 points.
        // At least 3 are made, so even a very short shake has one that leaves the place.
        var way = new Vector3[Math.Max(2, (int)(seconds * jerks)) + 1];
        float angle = Chance.Range(0f, 360f);
        for (int i = 1; i < way.Length - 1; i++)
        {
            // About the opposite way each time.
            angle += 180 + Chance.Range(-90f, 90f);
            // The reach shrinks with each point: of 6 points, the second gets 5/6 of the strength
            // and the fifth 1/3.
            way[i] = Vector3.Transform(Vector3.UnitX, Angles.Turn(angle)) * strength * (1 - (float)i / way.Length);
        }
        // Captured at the first write; later writes start from it and not from the shaken place,
        // or the offsets would pile up.
        Vector3? place = null;
        // The value counts points of the way, from 0 to the last index. The linear ease gives each
        // jerk the same time and keeps the index from leaving the array.
        return Make(
                target,
                way.Length - 1,
                seconds,
                static _ => 0,
                (t, at) =>
                {
                    // At the very end the value equals the last index, which has no successor.
                    // With 6 points, 5 becomes from = 4 and a share of 1, which lands on the final
                    // zero offset.
                    int from = Math.Min((int)at, way.Length - 2);
                    t.LocalPosition = (place ??= t.LocalPosition) + Vector3.Lerp(way[from], way[from + 1], at - from);
                }
            )
            .With(Ease.Linear);
    }

    /// <summary>Turns the shortest way.</summary>
    public static Tween<Quaternion> TurnTo(this Transform target, Quaternion local, float seconds) =>
        new ValueTween<Transform, Quaternion>(
            target,
            local,
            seconds,
            static t => t.LocalRotation,
            static (t, value) => t.LocalRotation = value,
            Quaternion.Slerp
        );

    /// <summary>Turns the shortest way, to so many degrees counter-clockwise.</summary>
    public static Tween<Quaternion> TurnTo(this Transform target, float degrees, float seconds) =>
        target.TurnTo(Angles.Turn(degrees), seconds);

    /// <summary>The same around all three axes.</summary>
    public static Tween<Quaternion> TurnTo(this Transform target, Vector3 degrees, float seconds) =>
        target.TurnTo(Angles.Turn(degrees), seconds);

    /// <summary>Turns through every degree between the angle now and this one, full turns included.</summary>
    public static Tween<float> SpinTo(this Transform target, float degrees, float seconds) =>
        Make(target, degrees, seconds, static t => t.LocalAngle, static (t, value) => t.LocalAngle = value);

    public static Tween<Vector3> ScaleTo(this Transform target, Vector3 scale, float seconds) =>
        Make(target, scale, seconds, static t => t.LocalScale, static (t, value) => t.LocalScale = value);

    /// <summary>
    /// All three axes head for the same number, each from its own start, so an uneven scale ends up
    /// even.
    /// </summary>
    public static Tween<Vector3> ScaleTo(this Transform target, float scale, float seconds) =>
        target.ScaleTo(new Vector3(scale), seconds);

    public static Tween<Vector2> SizeTo(this RectTransform target, Vector2 sizeDelta, float seconds) =>
        Make(target, sizeDelta, seconds, static t => t.SizeDelta, static (t, value) => t.SizeDelta = value);

    public static Tween<float> WidthTo(this RectTransform target, float width, float seconds) =>
        Make(target, width, seconds, static t => t.Width, static (t, value) => t.Width = value);

    public static Tween<float> HeightTo(this RectTransform target, float height, float seconds) =>
        Make(target, height, seconds, static t => t.Height, static (t, value) => t.Height = value);

    public static Tween<float> FadeTo(this CanvasGroup target, float alpha, float seconds) =>
        Make(target, alpha, seconds, static t => t.Alpha, static (t, value) => t.Alpha = value);

    /// <summary>
    /// Takes the current colour at each write and changes its alpha, whereas ColourTo writes the
    /// whole colour and would override a fade running beside it.
    /// </summary>
    public static Tween<float> FadeTo(this Graphic target, float alpha, float seconds) =>
        Make(target, alpha, seconds, static t => t.Colour.Alpha, static (t, value) => t.Colour = t.Colour.Fade(value));

    public static Tween<Colour> ColourTo(this Graphic target, Colour colour, float seconds) =>
        Make(target, colour, seconds, static t => t.Colour, static (t, value) => t.Colour = value);

    /// <summary>Changes the value of an <see cref="Effect"/>.</summary>
    public static Tween<float> EffectTo(this Material target, int effect, float value, float seconds) =>
        Make(target, value, seconds, t => t[effect], (t, value) => t[effect] = value);

    /// <summary>
    /// The type of the goal selects the overload. float.Lerp doesn't clamp, so an ease that swings
    /// past 1 also passes the goal: from 0 to 10, a share of 1.07 gives 10.7. The target must be a
    /// class, since a setter given a struct would change only a copy.
    /// </summary>
    static Tween<float> Make<T>(T target, float to, float seconds, Func<T, float> get, Action<T, float> set)
        where T : class => new ValueTween<T, float>(target, to, seconds, get, set, float.Lerp);

    static Tween<Vector2> Make<T>(T target, Vector2 to, float seconds, Func<T, Vector2> get, Action<T, Vector2> set)
        where T : class => new ValueTween<T, Vector2>(target, to, seconds, get, set, Vector2.Lerp);

    static Tween<Vector3> Make<T>(T target, Vector3 to, float seconds, Func<T, Vector3> get, Action<T, Vector3> set)
        where T : class => new ValueTween<T, Vector3>(target, to, seconds, get, set, Vector3.Lerp);

    /// <summary>
    /// A goal of a further type needs an overload like this one, with an interpolation of its own.
    /// </summary>
    static Tween<Colour> Make<T>(T target, Colour to, float seconds, Func<T, Colour> get, Action<T, Colour> set)
        where T : class => new ValueTween<T, Colour>(target, to, seconds, get, set, Colour.Lerp);
}

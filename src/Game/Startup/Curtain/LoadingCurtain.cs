using Code.Core;

namespace Code.Services.CurtainEventsService;

/// <summary>
/// A market stall that closes for the night: its front rises, canvas unrolls from above, and a sign comes down with it and swings.
/// </summary>
public static class LoadingCurtain
{
    const float Closing = .55f,
        Opening = .45f,
        SignLater = .08f;

    public static readonly Template Template = new("loading_curtain", Build, rectangle: true);

    static void Build(SceneObject root)
    {
        root.Add<Canvas>(static canvas => canvas.SortingOrder = int.MaxValue);
        Sheet.AsScreen(root);
        var all = root.Layer("All");
        all.Add<Blocker>();
        var (front, canvas, sign) = (all.Layer("Front"), all.Layer("Canvas"), all.Layer("Sign"));
        front.Across(new Art.CurtainFront(), static vista => Art.Curtain.At(1, vista).Front);
        canvas.Across(new Art.CurtainCanvas(), static vista => Art.Curtain.At(1, vista).Canvas);
        var ropes = Sign(sign);

        var (open, closed) = (Art.Curtain.At(0), Art.Curtain.At(1));
        Vector2 down = new(0, closed.Front.Top - open.Front.Top),
            up = new(0, closed.Canvas.Top - open.Canvas.Top);
        var curtain = root.Add<LoaderCurtainAnimator>();
        curtain.Animator = root.Add<StateMachine>(machine =>
        {
            machine.Add("wait", new Clip().Show(all, (0, false))).On("show", "show");
            machine
                .Add(
                    "show",
                    new Clip()
                        .Show(all, (0, true))
                        .Move(front.Rect, (0, down), (Closing, default, Ease.Out))
                        .Move(canvas.Rect, (0, up), (Closing, default, Ease.Out))
                        .Move(sign.Rect, (0, up), (SignLater, up), (Closing + SignLater, default, Ease.Out))
                )
                .Then("idle");
            machine
                .Add("idle", new Clip().Turn(ropes, (0, 0), (.2f, 4), (.55f, -2.6f), (.9f, 1.2f), (1.2f, 0)))
                .On("hide", "hide")
                .Ignore("show");
            machine
                .Add(
                    "hide",
                    new Clip()
                        .Move(front.Rect, (0, default), (Opening, down, Ease.In))
                        .Move(canvas.Rect, (0, default), (Opening, up, Ease.In))
                        .Move(sign.Rect, (0, default), (Opening, up, Ease.In))
                )
                .Then("wait");
        });
    }

    /// <summary>The point from which it hangs and about which it swings.</summary>
    static Transform Sign(SceneObject on)
    {
        const float ropes = 150;
        var place = Art.Curtain.At(1).Sign;
        var top = on.Group("Ropes", (place.MidX, place.Top - ropes, 0, 0));
        var drawing = new Art.CurtainSign();
        var sign = top.Image(drawing, place).Object;
        sign.Label("ui_on_the_way", drawing.Inside(place), 46);
        return top.Transform;
    }
}

namespace Code.Bootstrap;

/// <summary>The curtain that closes between two scenes: a market stall for the night.</summary>
public static class CurtainTemplate
{
    const float CloseTime = .55f,
        SignDelay = .08f,
        OpenTime = .45f;

    /// <summary>Above all windows.</summary>
    const int Order = 1000;

    public static readonly Template Template = new("start/curtain", Build, rectangle: true);

    static void Build(SceneObject root)
    {
        root.Add<Canvas>(canvas => canvas.SortingOrder = Order);
        Sheet.AsScreen(root);
        var stall = root.Layer("Stall");
        stall.Add<CanvasGroup>();
        stall.Layer("Blocker").Add<Blocker>();
        var view = stall.Add<CurtainView>();
        view.Front = stall.Across(new Art.CurtainFront(), static vista => Art.Curtain.At(1, vista).Front);
        view.Cloth = stall.Across(new Art.CurtainCanvas(), static vista => Art.Curtain.At(1, vista).Canvas);
        // For a window of another shape they are laid out anew while they are out of sight: their measures must not go with them.
        Sheet.AsScreen(view.Front.Object);
        Sheet.AsScreen(view.Cloth.Object);
        var sign = new Art.CurtainSign();
        Place place = Art.Curtain.At(1, Art.Vista.Upright).Sign;
        view.Sign = stall.Image(sign, place);
        view.Sign.Rect.Pivot = new(.5f, 1);
        view.Sign.Rect.AnchoredPosition += new Vector2(0, place.Height / 2);
        view.Sign.Object.Label("ui_on_the_way", sign.Inside(place), 46);

        root.Add<LoaderCurtainAnimator>(curtain =>
            curtain.Animator = root.Add<StateMachine>(machine => Compose(machine, stall, view))
        );
    }

    static void Compose(StateMachine machine, SceneObject stall, CurtainView view)
    {
        // Whoever taps while the next scene is on its way must not start another one. When it opens, the scene is ready for the
        // player.
        void Block(bool value) => stall.Get<CanvasGroup>()!.TakesHits = value;
        var away = new Clip().Show(stall, (0, false));
        var closing = new Clip()
            .Show(stall, (0, true))
            .Steps<bool>(Block, (0, true))
            .Value(value => view.Closed = value, (0, 0), (CloseTime, 1, Ease.Out))
            .Value(value => view.SignClosed = value, (SignDelay, 0), (CloseTime + SignDelay, 1, Ease.Out));
        var swinging = new Clip().Turn(view.Sign.Transform, (0, 0), (.15f, 4), (.45f, -3), (.75f, 2), (1, -1), (1.2f, 0));
        var opening = new Clip()
            .Steps<bool>(Block, (0, false))
            .Value(value => view.Closed = view.SignClosed = value, (0, 1), (OpenTime, 0, Ease.In));
        machine.Add("wait", away).On("show", "show");
        machine.Add("show", closing).Then("idle");
        machine.Add("idle", swinging).On("hide", "hide").Ignore("show");
        machine.Add("hide", opening).Then("wait");
    }
}

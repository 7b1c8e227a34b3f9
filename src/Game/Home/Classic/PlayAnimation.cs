namespace Code.Airplane;

/// <summary>Lets a stripe of light run over a button now and then.</summary>
public sealed class PlayAnimation : Component
{
    const float Delay = 4,
        Duration = .7f;

    /// <summary>The stripe comes and goes where the face is not round any more.</summary>
    const float Margin = 110;

    public Image Light = null!;

    public static void Build(Button button, Place place)
    {
        var face = button.Object.Get<ButtonLook>()!.Face.Object;
        var light = face.Image(new Art.Gleam(), place.MidX, place.MidY - 9);
        light.TakesHits = false;
        button.Object.Add<PlayAnimation>(animation => animation.Light = light);
    }

    protected override void OnUpdate()
    {
        if (!Idle.IsTurn)
            return;
        float share = (float)(Idle.Now % (Delay + Duration)) / Duration;
        Light.Object.IsActive = share < 1;
        if (share >= 1)
            return;
        float half = ((RectTransform)Light.Transform.Parent!).Width / 2 - Margin;
        Light.Rect.AnchoredPosition = Light.Rect.AnchoredPosition with { X = half + Margin + float.Lerp(-half, half, share) };
        Light.Colour = Colour.White.Fade(MathF.Sin(share * MathF.PI));
    }
}

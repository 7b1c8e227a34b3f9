namespace Code.Core.PvP;

/// <summary>
/// The bubble below a badge. It comes up with what its side sends, and goes by itself; a newer one takes its place.
/// </summary>
public sealed class EmojiElementFacade : Component
{
    const float ComeTime = .3f,
        StayTime = 2.2f,
        LeaveTime = .2f;

    public Image Emoji = null!;

    /// <summary>Builds it out of sight, around this place.</summary>
    public static EmojiElementFacade Build(SceneObject on, float x, float y)
    {
        var place = Place.Around(x, y, 140, 132);
        var bubble = on.Image(new Art.Tooltip { Up = true }, place);
        bubble.Rect.Pivot = new(.5f, 1);
        Sheet.Lay(bubble.Rect, place);
        bubble.TakesHits = false;
        var emoji = bubble.Object.Image(Art.Emoji.Smile, x, y - 2, 104);
        emoji.TakesHits = false;
        bubble.Object.IsActive = false;
        return bubble.Object.Add<EmojiElementFacade>(view => view.Emoji = emoji);
    }

    public void Show(Art.Icon emoji)
    {
        Tween.KillAll(this);
        Emoji.Art = new Drawn(emoji);
        Object.IsActive = true;
        new Sequence()
            .Append(Transform.ScaleTo(1, ComeTime).From(Vector3.Zero).With(Ease.Back))
            .Wait(StayTime)
            .Append(Transform.ScaleTo(0, LeaveTime).With(Ease.In))
            .Of(this)
            .Then(() => Object.IsActive = false);
    }
}

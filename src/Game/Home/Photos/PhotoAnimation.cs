namespace Code.Airplane;

/// <summary>What happens to a photo when its place was won, and to the next one when it opens.</summary>
public sealed class PhotoAnimation : Component
{
    const float StampTime = .18f,
        ShakeTime = .3f,
        FireworkTime = .9f,
        RattleTime = .35f,
        OpenTime = .5f,
        Fall = 620;

    public LevelHomePhotoFacade Facade = null!;

    /// <summary>The stamp comes down on the photo, which shakes.</summary>
    public Tween Stamp()
    {
        Facade.Stamp.Object.IsActive = true;
        Burst(new Art.Firework(Art.Palette.Sun, 1), 40, 110, 300);
        Burst(new Art.Firework(Art.Palette.Coral, 2), 770, 60, 360);
        Burst(new Art.Firework(Art.Palette.Sky, 3), 740, 760, 260);
        return new Sequence()
            .Append(Facade.Stamp.Transform.ScaleTo(1, StampTime).From(new Vector3(1.8f)).With(Ease.In))
            .Append(Facade.Photo.Transform.Shake(ShakeTime, 6));
    }

    void Burst(Art.Firework look, float x, float y, float width)
    {
        var firework = Object.Image(look, x, y, width);
        firework.TakesHits = false;
        firework.Transform.ScaleTo(1.1f, FireworkTime).From(new Vector3(.2f)).With(Ease.Out);
        firework.FadeTo(0, FireworkTime).From(1).With(Ease.In).Then(firework.Object.Destroy);
    }

    /// <summary>The padlock rattles, springs open and falls down, and the picture gets its colours.</summary>
    public Tween Unlock()
    {
        var padlock = Facade.Padlock.Rect;
        var (place, look) = (padlock.AnchoredPosition, Facade.Padlock.Art);
        return new Sequence()
            .Append(Tween.Value(0, 1, RattleTime, share => padlock.LocalAngle = 9 * MathF.Sin(share * 3 * MathF.Tau)))
            .Call(() =>
            {
                Facade.Padlock.Art = new Drawn(Art.Icons.LockOpen);
                Facade.Photo.Unlock(OpenTime);
            })
            .Append(padlock.MoveAnchoredTo(place - new Vector2(0, Fall), OpenTime).With(Ease.In))
            .Join(padlock.SpinTo(-70, OpenTime).With(Ease.In))
            .Join(Facade.Padlock.FadeTo(0, OpenTime).With(Ease.In))
            .Then(() =>
            {
                (padlock.AnchoredPosition, padlock.LocalAngle) = (place, 0);
                (Facade.Padlock.Art, Facade.Padlock.Colour) = (look, Colour.White);
                Facade.SetReached(true);
            });
    }
}

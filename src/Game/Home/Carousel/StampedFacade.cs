namespace Code.Airplane;

/// <summary>A card with a stamp on places that are finished, and a padlock on those that are still ahead.</summary>
public abstract class StampedFacade : LevelFacade
{
    const float StampTime = .18f,
        StampedFrom = 1.8f,
        RattleTime = .35f,
        OpenTime = .5f,
        Fall = 620;

    /// <summary>With the number of things in it.</summary>
    public Image Stamp = null!;

    public Label StampLabel = null!;

    public Image Padlock = null!;

    public virtual void SetReached(bool isReached)
    {
        Photo.IsLocked = !isReached;
        Padlock.Object.IsActive = Condition!.Object.IsActive = !isReached;
    }

    /// <summary>The mat around the picture has the colour of its mode, or tells that the place is finished.</summary>
    public void SetComplete(bool isComplete)
    {
        Stamp.Object.IsActive = isComplete;
        var mat = isComplete && Frame.Mode == Art.Mode.Classic ? Art.Palette.Sea : Art.Medal.ColourOf(Frame.Mode);
        SetFrame(Frame with { Mat = mat });
    }

    public void AddStamp(float x, float y, float size)
    {
        var look = new Art.Stamp();
        var place = Place.Around(x, y, size, size);
        Stamp = Photo.Object.Image(look, place);
        Stamp.Transform.LocalAngle = 8;
        StampLabel = Stamp.Object.Label(Words.Plain(""), look.Inside(place), size * .16f, colour: Art.Palette.Leaf);
    }

    public override void AwaitCelebration() => Stamp.Object.IsActive = false;

    /// <summary>The stamp comes down on the photo, which shakes.</summary>
    public override void Celebrate()
    {
        Stamp.Object.IsActive = true;
        Stamp.Transform.ScaleTo(1, StampTime).From(new Vector3(StampedFrom)).With(Ease.In).Then(base.Celebrate);
    }

    /// <summary>What had to be done first is done.</summary>
    public override void AwaitUnlock()
    {
        SetReached(false);
        Condition!.Object.IsActive = false;
    }

    /// <summary>The padlock rattles, springs open and falls down, and the picture gets its colours.</summary>
    public override Tween Unlock()
    {
        var padlock = Padlock.Rect;
        var (place, look) = (padlock.AnchoredPosition, Padlock.Art);
        return new Sequence()
            .Append(Tween.Value(0, 1, RattleTime, share => padlock.LocalAngle = 9 * MathF.Sin(share * 3 * MathF.Tau)))
            .Call(() =>
            {
                Padlock.Art = new Drawn(Art.Icons.LockOpen);
                Photo.Unlock(OpenTime);
            })
            .Append(padlock.MoveAnchoredTo(place - new Vector2(0, Fall), OpenTime).With(Ease.In))
            .Join(padlock.SpinTo(-70, OpenTime).With(Ease.In))
            .Join(Padlock.FadeTo(0, OpenTime).With(Ease.In))
            .Then(() =>
            {
                (padlock.AnchoredPosition, padlock.LocalAngle) = (place, 0);
                (Padlock.Art, Padlock.Colour) = (look, Colour.White);
                SetReached(true);
            });
    }
}

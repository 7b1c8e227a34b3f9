namespace Code.Core.Life;

/// <summary>The lives that are left, on a pill below the name of the level. A rule that counts lives shows it.</summary>
public sealed class LifeFacade : Component
{
    /// <summary>More than anybody can lose.</summary>
    const int MostShown = 9999;

    const string Endless = "∞";

    const float Jump = 1.3f,
        JumpTime = .12f,
        FlashTime = .25f;

    public Label Count = null!;
    public Image Pill = null!,
        Heart = null!;

    public void UpdateLabel(int count)
    {
        Count.Text = count > MostShown ? Endless : $"{count}";
        Heart.Art = new Drawn(count > 0 ? Art.Icons.Heart : Art.Icons.HeartBroken);
    }

    /// <summary>A miss: the heart jumps and is grey for a moment, and the pill blushes.</summary>
    public void Hit()
    {
        Tween.CompleteAll(this);
        Heart.State = ArtState.Disabled;
        new Sequence()
            .Join(Pill.ColourTo(Art.Palette.Rose, FlashTime).Repeat(Loop.YoYo, 2))
            .Join(Heart.Transform.ScaleTo(Jump, JumpTime).With(Ease.Out))
            .Append(Heart.Transform.ScaleTo(1, FlashTime).With(Ease.Back))
            .Of(this)
            .Then(() => Heart.State = ArtState.Normal);
    }
}

using Code.Logic;
using Code.Services.Localization;

namespace Code.UI.Element;

/// <summary>Shows how near the end was: a bar that fills up with a pointer above it, and what is left to find.</summary>
public sealed class CoreNoLifeProgress : Component
{
    public BarLook Bar = null!;

    /// <summary>Stands above the beginning of the bar.</summary>
    public RectTransform Pointer = null!;

    public Label Count = null!,
        Left = null!;

    public void Construct(ILevel level, ILocalization texts)
    {
        int all = level.GetAllItem().Count,
            hidden = level.GetHiddenItems().Count;
        float share = all > 0 ? (all - hidden) / (float)all : 0;
        Count.Text = $"{all - hidden}/{all}";
        texts.Write(Left, hidden == 1 ? "ui_thing_left" : "ui_things_left", hidden);
        Bar.GrowTo(share);
        Pointer.MoveAnchoredXTo(Pointer.AnchoredPosition.X + share * Bar.Rect.Width, BarLook.GrowTime).With(Ease.Out);
    }
}

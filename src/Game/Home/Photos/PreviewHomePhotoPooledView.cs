using System.Globalization;
using Code.Core;
using Code.Services.Localization;
using Code.UI.PooledScroll;

namespace Code.Airplane;

/// <summary>Shows a place of the journey on a photo: also how it is played, what was found there, and what is still locked.</summary>
public sealed class PreviewHomePhotoPooledView : PreviewPooledView
{
    CoreConfig _order = null!;
    ILevelMode _mode = null!;
    ICompleteReader _reader = null!;
    FoundReader _found = null!;
    ILocalization _texts = null!;

    public void Construct(CoreConfig order, ILevelMode mode, ICompleteReader reader, FoundReader found, ILocalization texts) =>
        (_order, _mode, _reader, _found, _texts) = (order, mode, reader, found, texts);

    public LevelHomePhotoFacade Photo => (LevelHomePhotoFacade)Facade;

    public override void SetData(PooledData data)
    {
        base.SetData(data);
        int iter = Page.Index;
        Photo.SetReached(_reader.IsUnlocked(iter));
        Photo.SetMode(_mode.Get(Page.Level.ID), _reader.IsCompleted(iter));
        // The words count what this player has to find; the bar is full when the place is finished.
        var (found, all) = _found.At(iter);
        Photo.Progress.Value = found / (float)all;
        Photo.Progress.Label!.Text = Photo.StampLabel.Text = $"{found}/{all}";
    }

    protected override void SetWords()
    {
        base.SetWords();
        if (Data != null && Page.Index > 0)
            Photo.Condition.Text = string.Format(
                CultureInfo.InvariantCulture,
                _texts.GetLocalizedString("ui_finish_before") ?? "{0}",
                _texts.GetLocalizedString(_order.GetLevel(Page.Index - 1).DisplayedName)
            );
    }
}

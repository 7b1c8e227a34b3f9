using System.Globalization;
using Code.Core;
using Code.Core.BWMode;
using Code.Data;
using Code.Logic;
using Code.Main.RemoteContent;
using Code.Services.Addressables;
using Code.Services.Localization;
using Code.UI.PooledScroll;

namespace Code.Airplane;

/// <summary>Shows a place of the journey on a photo of the carousel.</summary>
public sealed class PreviewHomePhotoPooledView : PooledView
{
    CoreConfig _config = null!;
    ILevelPack _pack = null!;
    ILevelMode _mode = null!;
    ICompleteReader _reader = null!;
    IProgress _progress = null!;
    ILocalization _texts = null!;
    IAssetsProvider _assets = null!;
    IProvisionOpHandle? _preview;

    public LevelHomePhotoFacade Facade { get; set; } = null!;

    public void Construct(
        CoreConfig config,
        ILevelPack pack,
        ILevelMode mode,
        ICompleteReader reader,
        IProgress progress,
        ILocalization texts,
        IAssetsProvider assets,
        PlayHomePhoto play
    )
    {
        (_config, _pack, _mode, _reader) = (config, pack, mode, reader);
        (_progress, _texts, _assets) = (progress, texts, assets);
        _texts.OnChangeLanguage += SetWords;
        Facade.ClickObserver.Click += () => play.Touch(Facade.Iter);
    }

    public override void SetData(PooledData data)
    {
        base.SetData(data);
        var (iter, level) = (Page.Index, Page.Level);
        Facade.Iter = iter;
        SetWords();
        bool isComplete = _reader.IsCompleted(iter);
        Facade.SetReached(_reader.IsUnlocked(iter));
        Facade.Medals.Configure(iter);
        var mode = _mode.Get(level.ID);
        Facade.SetMode(mode, isComplete);
        Facade.Photo.Print = mode == Mode.BW ? GreyPrint.Of(level) : null;
        SetProgress(iter, level, mode, isComplete);
        LoadPreview(level);
    }

    protected override void OnDestroyed()
    {
        _texts?.OnChangeLanguage -= SetWords;
        _preview?.Dispose();
    }

    PreviewPooledData Page => (PreviewPooledData)Data!;

    void SetWords()
    {
        if (Data == null)
            return;
        var level = Page.Level;
        Facade.LevelLabel.Text = _texts.GetLocalizedString(level.DisplayedName) ?? "";
        Facade.SetCountry(level.CountryCode, _texts.GetLocalizedString(level.GetCountryName()));
        if (Page.Index > 0)
            Facade.Condition.Text = string.Format(
                CultureInfo.InvariantCulture,
                _texts.GetLocalizedString("ui_finish_before") ?? "{0}",
                _texts.GetLocalizedString(_config.GetLevel(Page.Index - 1).DisplayedName)
            );
    }

    /// <summary>The words count what this player has to find; the bar is full when the place is finished.</summary>
    void SetProgress(int iter, LevelDescriptor level, Mode mode, bool isComplete)
    {
        var pack = _pack.GetPack(iter);
        int all = mode == Mode.Double ? pack.CountInPairs : pack.CountIn(level),
            found = isComplete ? all : Math.Min(all, _progress.GetData(level.ID).FindItem.Count);
        Facade.Progress.Value = found / (float)all;
        Facade.Progress.Label!.Text = Facade.StampLabel.Text = $"{found}/{all}";
    }

    void LoadPreview(LevelDescriptor level)
    {
        _preview?.Dispose();
        _preview = _assets.LoadLevelPreview(level).ProvideTo(Facade.Photo.Picture);
    }
}

using Code.Core.BWMode;
using Code.Data;
using Code.Main.RemoteContent;
using Code.Services.Addressables;
using Code.Services.Localization;
using Code.UI.PooledScroll;

namespace Code.Airplane;

/// <summary>Shows a place of the journey on a card of the carousel.</summary>
public class PreviewPooledView : PooledView
{
    ILocalization _texts = null!;
    IAssetsProvider _assets = null!;
    ILevelMode _mode = null!;
    IProvisionOpHandle? _preview;

    public LevelFacade Facade { get; set; } = null!;

    public void Construct(ILocalization texts, IAssetsProvider assets, ILevelMode mode, Pager pager, IPlay play)
    {
        (_texts, _assets, _mode) = (texts, assets, mode);
        _texts.OnChangeLanguage += SetWords;
        // A card beside the one in front comes to the middle first.
        Facade.ClickObserver.Click += () =>
        {
            if (Facade.Iter == pager.CurrentPage)
                play.Open();
            else
                pager.GoTo(Facade.Iter);
        };
    }

    public override void SetData(PooledData data)
    {
        base.SetData(data);
        Facade.Iter = Page.Index;
        SetWords();
        Facade.MedalTab.Configure(Page.Index);
        Facade.Photo.Print = _mode.Get(Page.Level.ID) == Mode.BW ? GreyPrint.Of(Page.Level) : null;
        _preview?.Dispose();
        _preview = _assets.LoadLevelPreview(Page.Level).ProvideTo(Facade.Photo.Picture);
    }

    protected override void OnDestroyed()
    {
        _texts?.OnChangeLanguage -= SetWords;
        _preview?.Dispose();
    }

    protected PreviewPooledData Page => (PreviewPooledData)Data!;

    protected virtual void SetWords()
    {
        if (Data == null)
            return;
        Facade.LevelLabel.Text = _texts.GetLocalizedString(Page.Level.DisplayedName) ?? "";
        Facade.SetCountry(Page.Level.CountryCode, _texts.GetLocalizedString(Page.Level.GetCountryName()));
    }
}

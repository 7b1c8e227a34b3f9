using Code.Main.RemoteContent;

namespace Code.Airplane;

/// <summary>Shows one place after the other on the same card: its photo, medals and names.</summary>
sealed class PlacePreview : IDisposable
{
    readonly LevelFacade _facade;
    readonly ILocalization _texts;
    readonly IAssetsProvider _assets;
    readonly ILevelMode _mode;
    readonly CoreConfig _order;
    LevelDescriptor? _level;
    IProvisionOpHandle? _photo;

    public PlacePreview(LevelFacade facade, ILocalization texts, IAssetsProvider assets, ILevelMode mode, CoreConfig order)
    {
        (_facade, _texts, _assets, _mode, _order) = (facade, texts, assets, mode, order);
        texts.OnChangeLanguage += SetWords;
    }

    public void Show(int iter, LevelDescriptor level)
    {
        (_facade.Iter, _level) = (iter, level);
        SetWords();
        _facade.MedalTab.Configure(iter);
        _facade.SetFrame(_facade.Frame with { Mode = PlaceForms.LookOf(_mode.Get(level.ID)) });
        _facade.Photo.Suit(_order.At(iter));
        _photo?.Dispose();
        _photo = _assets.LoadLevelPreview(level).ProvideTo(_facade.Photo.Picture);
    }

    public void Dispose()
    {
        _texts.OnChangeLanguage -= SetWords;
        _photo?.Dispose();
    }

    void SetWords()
    {
        if (_level == null)
            return;
        _facade.LevelLabel.Text = _texts.GetLocalizedString(_level.DisplayedName) ?? "";
        _facade.SetCountry(_level.CountryCode, _texts.GetLocalizedString(_level.GetCountryName()));
        if (_facade is { Condition: { } condition, Iter: > 0 and var iter })
            condition.Text = _texts.Get("ui_finish_before", _texts.Get(_order.GetLevel(iter - 1).DisplayedName)) ?? "";
    }
}

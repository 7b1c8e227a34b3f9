namespace Code.Daily.UI;

/// <summary>Says what is searched in a daily picture, and in what time.</summary>
public sealed class IntroPopup(
    ILocalization localization,
    DailyIntroPopupFacade facade,
    IAssetsProvider assets,
    IntroPopup.Context context
) : IInitializable, IDisposable
{
    IProvisionOpHandle? _picture;

    public void Initialize()
    {
        SetIntroTitle();
        localization.OnChangeLanguage += SetIntroTitle;
        if (!context.ItemSprite.IsNullOrEmpty())
            _picture = assets.LoadAssetAsync<Sprite>(context.ItemSprite).ProvideTo(facade.Item);
        facade.ItemCount.Text = $"{context.ItemCount}";
        facade.StartButton.Clicked += () => facade.PopUp.Close(context.OnComplete);
    }

    public void Dispose()
    {
        localization.OnChangeLanguage -= SetIntroTitle;
        _picture?.Dispose();
    }

    void SetIntroTitle()
    {
        localization.Write(facade.Description, Path.Localization.DailyIntro);
        localization.Write(
            facade.Time,
            () =>
                localization
                    .Get(Path.Localization.DailyTimeLimit, context.Time)
                    ?.Replace(Path.Localization.Placeholders.TimeLimit, $"{context.Time}")
        );
    }

    /// <param name="Time">In seconds.</param>
    public sealed record Context(int Time, int ItemCount, ContentReference? ItemSprite, Action OnComplete);
}

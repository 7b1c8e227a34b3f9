using System.Globalization;
using Code.Airplane;

namespace Code.Daily.UI;

/// <summary>
/// Shows a month with all that can be played and was played, and starts the chosen day. What is chosen outlives the home screen.
/// </summary>
public sealed class Calendar(
    CalendarFacade facade,
    IDailyProgress progress,
    DailyConfig config,
    MetaConfig meta,
    ILocalization localization,
    ILocalizationCulture localizationCulture,
    ILevelLoader levels,
    IBanner banner
) : IInitializable, ITickable, IDisposable
{
    readonly MetaConfig.Calendar _chosen = meta.GetCalendar();
    DateOnly _today = DailyConfig.Today;
    int _startMonthOffset;
    bool _isOpening;

    CultureInfo Culture => localizationCulture.GetCulture();

    DateOnly Month => new(_chosen.CurrentYear, _chosen.CurrentMonth, 1);

    public void Initialize()
    {
        FindNearDay();
        Refresh();
        OnBannerStatusChanged(banner.BannerStatus);
        banner.OnBannerStatusChanged += OnBannerStatusChanged;
        localization.OnChangeLanguage += Refresh;
        facade.Play.Clicked += Play;
        facade.Previous.Clicked += () => Turn(-1);
        facade.Next.Clicked += () => Turn(1);
        for (int i = 0; i < facade.Cells.Count; i++)
        {
            int place = i;
            facade.Cells[i].Button.Clicked += () => Select(Month.AddDays(place - _startMonthOffset));
        }
    }

    /// <summary>At midnight the new day opens. It is chosen if the player has none left.</summary>
    public void Tick()
    {
        if (_today == DailyConfig.Today)
            return;
        _today = DailyConfig.Today;
        if (_chosen.Select == default)
            FindNearDay();
        Refresh();
    }

    public void Dispose()
    {
        banner.OnBannerStatusChanged -= OnBannerStatusChanged;
        localization.OnChangeLanguage -= Refresh;
    }

    /// <summary>Whether the day has a picture that the player may see already.</summary>
    bool IsOpen(DateOnly day) => day <= _today && config.GetLevel(day) != null;

    bool IsOpenMonth(DateOnly month) =>
        config.GetLevels().Keys.Any(day => (day.Year, day.Month) == (month.Year, month.Month) && IsOpen(day));

    /// <summary>Chooses the day that was begun last, or the latest that is not finished.</summary>
    void FindNearDay()
    {
        if (_chosen.Save == default)
            _chosen.Save = config
                .GetLevels()
                .Keys.Where(day => IsOpen(day) && !progress.GetLevel(day).Complete)
                .DefaultIfEmpty()
                .Max();
        _chosen.Select = _chosen.Save;
        var shown = _chosen.Save == default ? _today : _chosen.Save;
        (_chosen.CurrentYear, _chosen.CurrentMonth) = (shown.Year, shown.Month);
    }

    void Refresh()
    {
        var (culture, month) = (Culture, Month);
        var week = culture.DateTimeFormat;
        _startMonthOffset = ((int)month.DayOfWeek - (int)week.FirstDayOfWeek + CellFacade.DaysInWeek) % CellFacade.DaysInWeek;
        int days = DateTime.DaysInMonth(month.Year, month.Month);
        facade.Weeks = (_startMonthOffset + days + CellFacade.DaysInWeek - 1) / CellFacade.DaysInWeek;
        for (int i = 0; i < facade.Cells.Count; i++)
            if (i - _startMonthOffset is >= 0 and var day && day < days)
                facade.Cells[i].Show(day + 1, KindOf(month.AddDays(day)));
            else
                facade.Cells[i].Hide();
        for (int i = 0; i < facade.DayLabels.Length; i++)
        {
            int day = ((int)week.FirstDayOfWeek + i) % CellFacade.DaysInWeek;
            facade.DayLabels[i].Colour = day is 0 or 6 ? Art.Palette.Coral : Art.Palette.InkSoft;
            localization.Write(facade.DayLabels[i], NameOf(day, culture));
        }
        localization.Write(facade.Label, TitleOf(month, culture));
        facade.Previous.Object.IsActive = IsOpenMonth(month.AddMonths(-1));
        facade.Next.Object.IsActive = IsOpenMonth(month.AddMonths(1));
        facade.Play.IsInteractable =
            (_chosen.Select.Year, _chosen.Select.Month) == (month.Year, month.Month) && IsPlayable(_chosen.Select);
        // Without a day to choose there is nothing left to play today.
        localization.Write(facade.Play.Object.Get<ButtonLook>()!.Label!, _chosen.Select == default ? "ui_tomorrow" : "ui_play");
    }

    /// <summary>
    /// A month and its year. Only the first word begins with a capital, as in "Diciembre de 2026", and there is no short word for "year"
    /// at the end, which belongs into Russian letters.
    /// </summary>
    static string TitleOf(DateOnly month, CultureInfo culture)
    {
        string pattern = culture.DateTimeFormat.YearMonthPattern;
        if (pattern.EndsWith("'."))
            pattern = pattern[..(pattern.LastIndexOf('y') + 1)];
        string title = month.ToString(pattern, culture);
        string first = title.Split(' ')[0];
        return (" " + first).ToTitleCase(culture).Trim() + title[first.Length..];
    }

    /// <summary>
    /// Languages that shorten their days to two letters are used to both, as in "Mo" or "Пн". Elsewhere one is enough: the first, or the
    /// next where all days begin with the same, as in Chinese.
    /// </summary>
    static string NameOf(int day, CultureInfo culture)
    {
        string[] names = culture.DateTimeFormat.AbbreviatedDayNames;
        bool beginAlike = names.All(name => name.Length > 1 && name[0] == names[0][0]);
        if (names[day].Length == 2 && !beginAlike)
            return (" " + names[day]).ToTitleCase(culture).Trim();
        return StringInfo.GetNextTextElement(names[day], beginAlike ? 1 : 0).ToUpper(culture);
    }

    bool IsPlayable(DateOnly day) => IsOpen(day) && !progress.GetLevel(day).Complete;

    Art.DayKind KindOf(DateOnly day) =>
        !IsOpen(day) ? Art.DayKind.Plain
        : progress.GetLevel(day).Complete ? Art.DayKind.Done
        : day == _chosen.Select ? Art.DayKind.Chosen
        : Art.DayKind.Open;

    void Select(DateOnly day)
    {
        _chosen.Select = day;
        Refresh();
    }

    void Turn(int months)
    {
        var month = Month.AddMonths(months);
        if (!IsOpenMonth(month))
            return;
        (_chosen.CurrentYear, _chosen.CurrentMonth) = (month.Year, month.Month);
        Refresh();
    }

    /// <summary>One press starts one level. Who gives up its download can start it again.</summary>
    void Play()
    {
        if (_isOpening || !IsPlayable(_chosen.Select) || config.At(_chosen.Select) is not { } request)
            return;
        _isOpening = true;
        levels.Play(request, () => _chosen.Save = request.Date, () => _isOpening = false);
    }

    void OnBannerStatusChanged(BannerStatus status) => facade.HasBanner = status == BannerStatus.Shown;
}

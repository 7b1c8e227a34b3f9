namespace Code.UI.Windows;

/// <summary>A flag with the language's own name, between two arrows.</summary>
public sealed class LanguageSelectorFacade : Component
{
    public Button PrevLanguageButton = null!,
        NextLanguageButton = null!;

    public Image Flag = null!;

    public Label Name = null!;

    public void SetFlag(Language language)
    {
        Flag.Art = new Drawn(new Art.Flag(CountryOf(language)));
        Name.Text = language.GetOwnName();
    }

    /// <param name="y">The middle of its row.</param>
    public static LanguageSelectorFacade Build(SceneObject on, float y)
    {
        var arrow = new Art.RoundButton { Colour = Art.Palette.Sun };
        var row = on.Group("Languages", Place.Around(763, y, 330, 100));
        return row.Add<LanguageSelectorFacade>(view =>
        {
            view.PrevLanguageButton = row.Button(arrow with { Sign = Art.Signs.Left }, 650, y - 2, 96);
            view.NextLanguageButton = row.Button(arrow with { Sign = Art.Signs.Right }, 876, y - 2, 96);
            view.Flag = row.Group("Flag", Place.Around(763, y - 18, 78, 50)).Add<Image>();
            view.Name = row.Label(Words.Plain(""), 763, y + 32, 28, Art.Role.SemiBold, room: 116);
            view.Flag.TakesHits = false;
        });
    }

    /// <summary>The one after which the language is called.</summary>
    static string CountryOf(Language language) =>
        language switch
        {
            Language.English => "gb",
            Language.Japanese => "jp",
            Language.Korean => "kr",
            Language.Portuguese => "br",
            Language.Ukrainian => "ua",
            Language.Chinese or Language.ChineseSimplified or Language.ChineseTraditional => "cn",
            _ => language.ToCode(),
        };
}

using System.Globalization;
using Roamly.Engine;

namespace Code.Tests;

public sealed class LocalizationTests
{
    [Fact]
    public void Labels_follow_the_language_and_keep_their_words_without_a_text()
    {
        using var host = new HeadlessHost();
        using var files = new ShippedFiles(
            host.App,
            ShippedFiles.Texts("en", ("play", "Play"), ("two", "a\\nb")),
            ShippedFiles.Texts("ko", ("play", "놀이"))
        );
        var texts = new LocalizationService();
        Label play = Write("play"),
            two = Write("two"),
            odd = Write("odd");
        Assert.Equal(("Play", "a\nb", "odd"), (play.Text, two.Text, odd.Text));
        Assert.Null(texts.GetLocalizedString("odd"));

        texts.ChangeLanguage(Language.Korean);
        Assert.Equal(("놀이", "a\nb"), (play.Text, two.Text));
        texts.ChangeLanguage(Language.German);
        Assert.Equal(("Play", "de"), (play.Text, texts.GetCulture().Name));

        Label Write(string id)
        {
            var label = new SceneObject(id, rectangle: true).Add<Label>(label =>
                (label.Text, label.Font) = (id, new RoleFont(default))
            );
            label.Object.Add<LocalizationPicker>(picker => (picker.Text, picker.LocalizationId) = (label, id)).Construct(texts);
            return label;
        }
    }

    [Theory]
    [InlineData("en", "one|{0}", "0 one 2 5 21")]
    [InlineData("fr", "one|{0}", "one one 2 5 21")]
    [InlineData("ja", "{0}", "0 1 2 5 21")]
    [InlineData("uk", "{0} річ | {0} речі | {0} речей", "0 речей 1 річ 2 речі 5 речей 21 річ")]
    [InlineData("ru", "{0}a|{0}b|{0}c", "0c 1a 2b 5c 21a")]
    public void A_number_chooses_the_form_of_its_text(string language, string text, string expected)
    {
        using var host = new HeadlessHost();
        using var files = new ShippedFiles(host.App, ShippedFiles.Texts(language, ("things", text)));
        var texts = new LocalizationService();
        texts.ChangeLanguage(CultureInfo.GetCultureInfo(language).ToLanguage());
        var label = new SceneObject("label", rectangle: true).Add<Label>();
        Assert.Equal(
            expected,
            string.Join(
                " ",
                new[] { 0, 1, 2, 5, 21 }.Select(number =>
                {
                    texts.Write(label, "things", number);
                    return label.Text;
                })
            )
        );
    }

    [Theory]
    [InlineData(null, "en", "")]
    [InlineData(null, "de", "cs de fr")]
    [InlineData(Language.Korean, "ko", "de")]
    [InlineData(Language.ChineseSimplified, "zh", "de")]
    [InlineData((Language)99, "de", "de")]
    [InlineData(Language.Italian, "de", "de")]
    public void The_game_begins_in_the_language_that_the_player_knows_best(Language? chosen, string expected, string system)
    {
        using var host = new HeadlessHost();
        var prefs = new Prefs(new());
        if (chosen is { } language)
            prefs.SetLanguage((int)language);
        host.App.Computer.Languages = system.Split(' ');
        Language[] spoken = [Language.Chinese, Language.English, Language.German, Language.French, Language.Korean];
        Assert.Equal(expected, FirstLanguage.Find(prefs, host.App.Computer, spoken).ToCode());
    }
}

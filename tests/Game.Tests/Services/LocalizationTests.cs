using Code.Services.Localization;
using Code.UI.Look;
using Mirvane.PelloqSDK;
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

        // Korean letters come from the system; without them the game stays in English.
        var korean = Roamly.Illustration.Interface.Text.CanWrite("놀이", "ko") ? ("놀이", "a\nb", "ko") : ("Play", "a\nb", "");
        texts.ChangeLanguage(Language.Korean);
        Assert.Equal(korean, (play.Text, two.Text, ((RoleFont)play.Font!).Language));

        texts.ChangeLanguage(Language.German);
        Assert.Equal(("Play", "", "de"), (play.Text, ((RoleFont)play.Font!).Language, texts.GetCulture().Name));

        Label Write(string id)
        {
            var label = new SceneObject(id, rectangle: true).Add<Label>(label =>
                (label.Text, label.Font) = (id, new RoleFont(default))
            );
            label.Object.Add<LocalizationPicker>(picker => (picker.Text, picker.LocalizationId) = (label, id)).Construct(texts);
            return label;
        }
    }
}

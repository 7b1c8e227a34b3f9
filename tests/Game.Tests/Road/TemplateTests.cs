using System.Reflection;
using Roamly.Engine;
using Roamly.Illustration.Interface;

namespace Code.Tests;

/// <summary>Builds every template of the game as it is written, before anything has been injected or created.</summary>
public sealed class TemplateTests : IDisposable
{
    const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly NullabilityInfoContext Nullability = new();

    readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_reference_is_set_and_every_text_exists()
    {
        // Under an inactive object nothing is created, so nothing that is missing is filled in later.
        var shelf = new SceneObject("shelf", rectangle: true) { IsActive = false };
        var faults = GameTemplates
            .Of(GameModes.Shipped)
            .SelectMany(template =>
                template
                    .Create(shelf.Transform)
                    .GetAllBelow<Component>()
                    .SelectMany(Faults)
                    .Select(fault => $"{template.Key}: {fault}")
            );
        Assert.Empty(faults);
    }

    [Fact]
    public void No_window_is_listed_twice() =>
        Assert.True(WindowsLibrary.WindowsMustBeUnique(GameTemplates.Windows(GameModes.Shipped)));

    [Fact]
    public void The_words_of_every_language_fit_into_their_places()
    {
        const float least = .8f;
        var texts = PelloqManager.Instance.Texts;
        var shelf = new SceneObject("shelf", rectangle: true) { IsActive = false };
        var pickers = GameTemplates
            .Of(GameModes.Shipped)
            .SelectMany(template => template.Create(shelf.Transform).GetAllBelow<LocalizationPicker>())
            .ToArray();
        var squeezed = new List<string>();
        foreach (var language in texts.Languages)
        {
            texts.CurrentLanguage = language;
            foreach (var picker in pickers)
                if (
                    texts.GetText(picker.LocalizationId).Replace("\\n", "\n") is var words
                    && FitOf(picker.Text, words) is < least and var fit
                )
                    squeezed.Add($"{language} {picker.LocalizationId}: {fit:p0} of \"{words}\"");
        }
        Assert.True(squeezed.Count == 0, string.Join("\n", squeezed.Distinct().Order()));
    }

    /// <summary>A player's computer may have no font for a character that ours lack.</summary>
    [Fact]
    public void The_shipped_fonts_have_every_letter_of_every_language()
    {
        var texts = PelloqManager.Instance.Texts;
        foreach (var language in texts.Languages)
        {
            texts.CurrentLanguage = language;
            Assert.Equal("", Text.Missing(string.Concat(texts.Letters(names: true)), language.ToCode()));
        }
    }

    /// <summary>How large the words are in a label, as a share of their size in the design.</summary>
    static float FitOf(Label label, string words)
    {
        var room = label.Rect.Size;
        return room.X <= 0 || room.Y <= 0
            ? 1
            : new Text(words, label.Letters, ((RoleFont)label.Font!).Role)
            {
                Column = label.BreaksLines ? room.X : 0,
                Language = RoleFont.Spoken,
            }.FitIn(new(room.X, room.Y));
    }

    static IEnumerable<string> Faults(Component component)
    {
        // The container of a context comes later.
        if (component is not Kernel)
            foreach (string member in Missing(component))
                yield return $"{component.GetType().Name}.{member} of '{component.Object.Name}' is not set";
        if (component is LocalizationPicker { LocalizationId: var id } && !PelloqManager.Instance.Texts.HasText(id))
            yield return $"there is no text '{id}'";
    }

    /// <summary>What a template has to set: references that others can set and that are never null.</summary>
    static IEnumerable<string> Missing(Component component)
    {
        for (var type = component.GetType(); type != typeof(Component) && type != null; type = type.BaseType)
        {
            foreach (var property in type.GetProperties(Members))
                if (
                    property is { CanRead: true, SetMethod: not null, PropertyType.IsValueType: false }
                    && property.GetIndexParameters().Length == 0
                    && Nullability.Create(property).WriteState == NullabilityState.NotNull
                    && property.GetValue(component) == null
                )
                    yield return property.Name;
            foreach (var field in type.GetFields(Members))
                if (
                    field is { IsPrivate: false, FieldType.IsValueType: false }
                    && Nullability.Create(field).WriteState == NullabilityState.NotNull
                    && field.GetValue(component) == null
                )
                    yield return field.Name;
        }
    }
}

using System.Globalization;
using Roamly.Engine;

namespace Code.Tests;

public sealed class UtilityTests
{
    [Theory]
    [InlineData("ContentDataLoadingStep", "content_data_loading_step")]
    [InlineData("NoConnection", "no_connection")]
    [InlineData("Level2", "level2")]
    [InlineData("Level12Done", "level_12done")]
    [InlineData("Small Town-Hall", "small_town_hall")]
    [InlineData("A", "a")]
    public void Names_in_code_become_names_for_statistics(string name, string expected) =>
        Assert.Equal(expected, name.ToSnakeCase());

    [Theory]
    [InlineData("", 0)]
    [InlineData("abc", 96354)]
    [InlineData("a much longer level name", -44406966)]
    public void A_text_always_gives_the_same_seed(string text, int seed) => Assert.Equal(seed, text.ToSeed());

    [Theory]
    [InlineData(" märz 2025", " März 2025")]
    [InlineData("märz und april ", "märz Und April ")]
    public void Words_after_a_blank_are_capitalised(string text, string expected) =>
        Assert.Equal(expected, text.ToTitleCase(CultureInfo.GetCultureInfo("de-DE")));

    [Fact]
    public void A_limited_pick_stays_among_the_first()
    {
        int[] all = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
        var random = new SeededRandom(5);
        Assert.Equal([0, 1, 2], Enumerable.Range(0, 200).Select(_ => all.PickRandom(random, 3)).Distinct().Order());
        Assert.Equal(all, Enumerable.Range(0, 400).Select(_ => all.PickRandom(random, 20)).Distinct().Order());
    }

    [Fact]
    public void Only_the_roots_of_a_scene_are_searched()
    {
        using var host = new HeadlessHost();
        var scene = host.App.World.Scenes.Create("street");
        new SceneObject("lamp", new SceneObject("house").Transform).Add<CoroutineRunner>();
        Assert.Null(scene.FindFirstObjectInRoots<CoroutineRunner>());
        Assert.Null(scene.FindObjectsInRoots<CoroutineRunner>());

        var runner = new SceneObject("street lamp").Add<CoroutineRunner>();
        Assert.Same(runner, scene.FindFirstObjectInRoots<ICoroutineRunner>());
        Assert.Equal([runner], scene.FindObjectsInRoots<CoroutineRunner>()!);
    }
}

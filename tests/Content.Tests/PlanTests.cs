namespace Roamly.ContentBuilder.Tests;

public sealed class PlanTests
{
    [Fact]
    public void Every_text_is_asked_for_by_the_game_or_its_levels() => Assert.Empty(new ContentPlan(Checkout()).Texts.Unasked);

    /// <summary>The tests are built within it.</summary>
    static Repository Checkout()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Roamly.slnx")))
            folder = Path.GetDirectoryName(folder)!;
        return new(folder);
    }
}

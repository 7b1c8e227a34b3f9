namespace Roamly.ContentBuilder.Tests;

public sealed class PlanTests
{
    [Fact]
    public void Every_text_is_asked_for_by_the_game_or_its_levels() => Assert.Empty(new ContentPlan(Checkout()).Texts.Unasked);

    [Fact]
    public void A_level_can_be_seen_before_the_journey_gets_there_and_hears_at_once_what_it_lacks()
    {
        string folder = Directory.CreateTempSubdirectory("plan").FullName;
        try
        {
            var checkout = Checkout();
            foreach (string file in checkout.List("content").Concat(checkout.List("src").Where(path => path.EndsWith(".cs"))))
            {
                Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, file))!);
                File.Copy(checkout.At(file), Path.Combine(folder, file));
            }
            File.WriteAllText(
                Path.Combine(folder, "content/levels/xx_summer.txt"),
                "picture: winter_summer\nkinds: Suitcase Axolotl\neach: 5\ndifficulty: 0.4\nphoto: 1100 700 2100"
            );
            var plan = new ContentPlan(new(folder));
            Assert.Contains(plan.Jobs().OfType<LevelJob>(), job => job.Name == "xx_summer");
            string[] lacking =
            [
                "never gets to",
                "has no flag",
                "text 'xx_summer'",
                "text 'county_xx'",
                "harder",
                "'Suitcase' is hidden",
            ];
            Assert.Equal(lacking.Length, plan.Unfinished.Count);
            Assert.All(lacking, what => Assert.Contains(plan.Unfinished, error => error.Message.Contains(what)));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>The tests are built within it.</summary>
    static Repository Checkout()
    {
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Roamly.slnx")))
            folder = Path.GetDirectoryName(folder)!;
        return new(folder);
    }
}

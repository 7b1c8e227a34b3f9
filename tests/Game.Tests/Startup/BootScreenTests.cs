using Code.Bootstrap;
using Roamly.Engine;

namespace Code.Tests;

public sealed class BootScreenTests
{
    [Fact]
    public void Without_content_the_player_learns_why_nothing_begins()
    {
        using var host = new HeadlessHost();
        host.App.Content.Shipped = Path.Combine(Path.GetTempPath(), "no content here");
        RoamlyGame.Start();
        var screen = host.App.World.Scenes.FindAll<BootScreen>().Single();
        host.RunUntil(() => screen.Object.GetAllBelow<Label>().Any(label => label.Text.Contains("install")));
        host.Run(120);
        Assert.True(screen.Exists());
    }
}

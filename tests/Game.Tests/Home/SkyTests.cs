using Code.Tests;
using Roamly.Engine;
using Art = Roamly.Illustration.Interface;

namespace Code.Airplane.Tests;

public sealed class SkyTests : IDisposable
{
    readonly string _file = System.IO.Path.GetTempFileName();

    public void Dispose() => File.Delete(_file);

    [Theory]
    [InlineData("cloud", true, false, "flat_v1", "hint_v1")]
    [InlineData("color", false, false, "old", "coins_v1")]
    [InlineData("old", false, true, "flat_v1", "coins_v1")]
    public void The_sky_may_cover_the_harbour_on_the_home_tab_alone(
        string sky,
        bool hasClouds,
        bool hasBoats,
        string bar,
        string top
    )
    {
        File.WriteAllText(
            _file,
            $$"""{ "meta_background_version": "{{sky}}", "meta_nav_bar_version": "{{bar}}", "meta_top_bar_version": "{{top}}" }"""
        );
        using var game = new PlayedGame(arguments: [$"config={_file}"]);
        bool isFlat = bar == "flat_v1";
        Assert.Equal((hasClouds, hasBoats, isFlat), (IsSeen<Art.CloudBank>(), IsSeen<Art.Boat>(), IsSeen<Art.FlatTab>()));
        game.Get<Navigator>().GetButton("shop")!.SetState(new ActiveState());
        game.Find<ToShop>()!.Button.Click();
        Assert.Equal("shop", game.Get<INavigator>().OpenedID);
        Assert.Equal((false, true, isFlat), (IsSeen<Art.CloudBank>(), IsSeen<Art.Boat>(), IsSeen<Art.FlatTab>()));

        bool IsSeen<T>() =>
            game
                .Host.App.World.Scenes.FindAll<Image>(includeInactive: false)
                .Any(static image => image.Art is Drawn { Drawing: T });
    }
}

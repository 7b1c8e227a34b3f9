using Code.Core;
using Code.Tests;
using Code.UI.Element;
using Code.UI.Look;
using Roamly.Engine;
using Art = Roamly.Illustration.Interface;

namespace Code.Airplane.Tests;

public sealed class SkyTests
{
    [Fact]
    public void Clouds_cover_the_harbour_on_the_home_tab_alone_and_the_bar_lies_flat()
    {
        using var game = new PlayedGame(arguments: ["config=try/sky.json"]);
        Assert.Equal((true, false, true), (IsSeen<Art.CloudBank>(), IsSeen<Art.Boat>(), IsSeen<Art.FlatTab>()));
        game.Get<Navigator>().GetButton("shop")!.SetState(new ActiveState());
        Assert.True(game.Get<INavigator>().Open("shop"));
        Assert.Equal((false, true, true), (IsSeen<Art.CloudBank>(), IsSeen<Art.Boat>(), IsSeen<Art.FlatTab>()));

        bool IsSeen<T>() => game.Host.App.World.Scenes.FindAll<Image>(includeInactive: false).Any(static image => image.Art is Drawn { Drawing: T });
    }
}

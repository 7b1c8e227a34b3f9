using Roamly.Engine;

namespace Code.Tests;

public sealed class PassportTests : IDisposable
{
    readonly PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    ProfileIconFacade[] Icons => [.. _game.Host.App.World.Scenes.FindAll<ProfileIconFacade>(includeInactive: false)];

    ProfileElement[] Choices => [.. _game.Host.App.World.Scenes.FindAll<ProfileElement>(includeInactive: false)];

    [Fact]
    public void A_new_face_and_a_new_name_hold_at_once_and_everywhere()
    {
        var prefs = _game.Get<IPrefs>();
        _game.Host.Run(60);
        _game.Find<ProfileMenuButton>()!.Button.Click();
        _game.Host.RunUntil(() => Choices.Length == 14);
        Assert.Equal(
            ("You", "01", false),
            (_game.Get<IProfileNameView>().GetName(), Choices.Single(one => one.Tick.IsActive).ID, prefs.HasProfilePicture())
        );

        Choices[4].Button.Click();
        _game.Host.Run(10);
        Assert.Equal("05", prefs.GetProfilePicture());
        // That of the window, and the one behind it.
        Assert.Equal(2, Icons.Length);
        Assert.All(Icons, icon => Assert.Same(Choices[4].Picture.Sprite, icon.Picture.Sprite));

        var window = _game.Find<ProfileWindowFacade>()!;
        window.FrameGroup.Button.Click();
        _game.Host.RunUntil(() => Choices.Length == 8);
        Choices[2].Button.Click();
        _game.Host.Run(10);
        Assert.Equal((Choices[2].ID, "05"), (prefs.GetProfileFrame(), prefs.GetProfilePicture()));
        Assert.All(Icons, icon => Assert.Same(Choices[2].Picture.Sprite, icon.Frame.Sprite));
        foreach (string name in (string[])["Mira", ""])
        {
            window.ChangeName.Edit();
            window.ChangeName.Text = name;
            window.ChangeName.End();
        }
        Assert.Equal(("Mira", true), (_game.Get<IProfileNameView>().GetName(), window.ChangeName.Hint!.Object.IsActive));

        // The field asks for a name until there is one.
        var player = new Traveller(_game);
        player.Press("Done");
        _game.Host.Run(60);
        Assert.True(window.ChangeName.IsEditing);
        _game.Host.App.RawInput.Report(new(RawKind.Text, Text: "Ada"));
        player.Press("Done");
        _game.Host.RunUntil(() => _game.Find<ProfileWindowFacade>() == null);
        Assert.Equal("Ada", _game.Get<IProfileNameView>().GetName());
    }
}

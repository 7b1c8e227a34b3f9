using Code.Tutorial;
using Code.UI.ModeChoose;
using Roamly.Engine;

namespace Code.Airplane.Tests;

public sealed class GuideTests : IDisposable
{
    readonly HomeStage _stage = new(isNew: true);

    IWindowFactory Windows => _stage.Find<SceneContext>().Single().Container.Resolve<IWindowFactory>();

    public void Dispose() => _stage.Dispose();

    /// <summary>Some press before the light has closed around the button.</summary>
    [Theory]
    [InlineData(true, 10)]
    [InlineData(true, 80)]
    [InlineData(true, 150)]
    [InlineData(false, 150)]
    public void A_new_player_is_shown_the_button_once_and_nothing_else_comes_between(bool isPressed, int frames)
    {
        _stage.Open();
        _stage.Host.Run(frames);
        Assert.Equal([$"{Window.TutorialPlay}"], _stage.Asked);
        var button = _stage.Find<PlayHomePhotoFacade>().Single().Button;
        var place = _stage.OnScreen(button);
        _stage.Tap(isPressed ? button : _stage.Front.Photo);
        _stage.Host.Run(10);
        Assert.Equal(isPressed ? [$"Game {_stage.Config.GetLevel(0).ID}"] : [], _stage.Asked);
        Assert.False(_stage.Prefs.GetPlayTutor());
        // The button is where it was, and works as ever.
        Assert.Equal((place, "Play"), (_stage.OnScreen(button), button.Transform.Parent!.Object.Name));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_face_lies_in_the_light_until_the_passport_opens_or_something_else_is_pressed(bool isPressed)
    {
        Visit(place: 4);
        Assert.Equal([$"{Window.ProfileHighlight}"], _stage.Asked);
        var face = _stage.Find<ProfileIconFacade>().Single();
        var place = _stage.OnScreen(face);
        _stage.Tap(isPressed ? face : _stage.Front.Photo);
        _stage.Host.Run(10);
        Assert.Equal(isPressed ? [$"{Window.Passport}"] : [], _stage.Asked);
        Assert.Equal((place, "Top bar"), (_stage.OnScreen(face), face.Transform.Parent!.Object.Name));
    }

    [Theory]
    [InlineData(4)]
    [InlineData(7)]
    [InlineData(11)]
    public void Nobody_hears_of_what_the_game_does_not_have(int place)
    {
        var config = PelloqManager.Instance.Config.Record;
        (config.profile_enable, config.is_enable_additional_mode) = (0, 0);
        Visit(place);
        Assert.Empty(_stage.Asked);
    }

    [Fact]
    public void Who_wants_to_see_a_new_way_to_play_is_led_to_the_place_that_was_won_last()
    {
        Visit(place: 7);
        Assert.Equal([$"{Window.DoubleIntro}"], _stage.Asked);
        _stage.Tap(_stage.Find<ModeIntroWindow>().Single().Continue);
        _stage.Host.Run(30);
        Assert.Equal([$"{Window.TouchBlocker}"], _stage.Asked);
        Assert.Equal((6, "7"), ReadChoice());

        // There is nothing before the first place.
        _stage.Turn(-6);
        Tab.Resolve<IAdditionalModeTutorial>().Trigger();
        Assert.Equal((0, "1"), ReadChoice());
    }

    [Fact]
    public void Who_does_not_care_for_it_is_left_alone_and_never_asked_again()
    {
        Visit(place: 7);
        _stage.Press(Key.Escape);
        Assert.Empty(_stage.Asked);
        Assert.NotEqual(default, new OfferRequestData().GetOfferPrefs(Window.DoubleIntro).FirstOpenTime);
    }

    [Fact]
    public void Introductions_side_by_side_lead_from_one_to_the_next_and_out()
    {
        Visit(place: 1);
        var window = Windows.CreateWindow(Window.ModeIntroView, Tab, includeSafeArea: true);
        var view = window.Get<ModeIntroView>()!;
        _stage.Host.Run(30);
        // Whatever was switched off and on again, a press is one press.
        for (int i = 0; i < 4; i++)
            window.IsActive = !window.IsActive;
        _stage.Tap(view.Points[1].Button);
        _stage.Host.Run(60);
        Assert.Equal((-600, 1200), (view.List.LocalPosition.X, view.List.Width / 2));
        _stage.Tap(view.Points[0].Button);
        _stage.Host.Run(60);
        Assert.Equal(600, view.List.LocalPosition.X);
        // One press of a key is one page.
        _stage.Press(Key.Enter);
        Assert.Equal(-600, view.List.LocalPosition.X);
        _stage.Press(Key.Enter);
        _stage.Host.RunUntil(() => !window.Exists());
    }

    Container Tab =>
        _stage.Find<TemplateContext>().First(tab => tab.Container.TryResolve<IAdditionalModeTutorial>() != null).Container;

    /// <summary>Waits for the choice, closes it, and tells on which page it was for which place.</summary>
    (int Page, string Place) ReadChoice()
    {
        _stage.Host.RunUntil(() => _stage.Asked is [nameof(Window.ModeChoose)]);
        _stage.Host.Run(60);
        var choice = _stage.Find<ModeChooseFacade>().Single().PopUp;
        string place = choice.Window.Title.Text.Split('.')[0];
        choice.Close();
        _stage.Host.Run(30);
        return (_stage.Front.Iter, place);
    }

    /// <summary>Comes home when so many places have been won, and everything before has been said.</summary>
    void Visit(int place)
    {
        _stage.Prefs.CompletePlayTutor();
        new OfferRequestData().UpdatePrefData(Window.PvPIntro, new());
        if (place > 4)
            new OfferRequestData().UpdatePrefData(Window.ProfileHighlight, new());
        _stage.Progress.SetIter(place);
        _stage.Open();
        _stage.Host.Run(90);
    }
}

using Roamly.Engine;

namespace Code.Tests;

public sealed class WidgetTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_thing_keeps_its_size_however_near_the_camera_comes()
    {
        new SceneObject("interface") { Layer = Layers.UI }.Add<Camera>();
        var camera = new SceneObject("camera").Add<Camera>();
        var thing = new SceneObject("thing").Add<ConstantSize>();
        thing.Transform.LocalScale = new(2);
        camera.OrthographicSize = 5;
        _host.Run(2);
        camera.OrthographicSize = 2.5f;
        _host.Run(2);
        Assert.Equal(1, thing.Transform.LocalScale.X);
        camera.OrthographicSize += .005f;
        _host.Run(2);
        Assert.Equal(1, thing.Transform.LocalScale.X);
    }

    [Fact]
    public void A_message_is_read_fades_and_can_be_called_again()
    {
        var panel = new SceneObject("panel", rectangle: true);
        var button = new SceneObject("button", rectangle: true).Add<Button>();
        var words = new SceneObject("words", panel.Transform, rectangle: true).Add<Label>();
        var info = panel.Add<InfoBanner>(info => (info.Panel, info.Label) = (panel.Add<CanvasGroup>(), words));
        info.Panel.Alpha = 0;
        button.Object.Add<LockBanner>(banner => (banner.Button, banner.Text) = (button, "Opens tomorrow")).Construct(info);
        button.Click();
        _host.Run(60);
        Assert.Equal(("Opens tomorrow", true), (info.Label.Text, info.Panel.Alpha > .8f));
        _host.Run(120);
        Assert.Equal(0, info.Panel.Alpha);
        info.ToggleLabel("");
        Assert.Equal(("Opens tomorrow", 1), (info.Label.Text, info.Panel.Alpha));
    }

    [Theory]
    [InlineData(-1, 400)]
    [InlineData(.25f, 300)]
    [InlineData(2, 0)]
    public void A_masked_bar_shows_its_share(float progress, float hidden)
    {
        var canvas = new SceneObject("canvas", rectangle: true).Add<Canvas>();
        var thing = new SceneObject("bar", canvas.Transform, rectangle: true);
        thing.Rect.Size = new(400, 40);
        var bar = thing.Add<RectMaskProgressBar>(bar => bar.Mask = thing.Add<RectMask>());
        bar.Progress = progress;
        Assert.Equal(hidden, bar.Mask!.Inset.Right);
        thing.Rect.Width = 800;
        _host.Run(2);
        Assert.Equal(2 * hidden, bar.Mask.Inset.Right);
    }
}

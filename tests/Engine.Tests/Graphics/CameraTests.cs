using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine.Tests;

public sealed class CameraTests : IDisposable
{
    readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Points_go_from_the_world_to_the_screen_and_back()
    {
        var camera = _stage.Camera;
        camera.Transform.Position = new(30, -20, -10);
        // 160 units of the world fill the 1920 units of the screen.
        Assert.Equal(new Vector3(540 + 12 * 12, 960, 10), camera.WorldToScreen(new(42, -20, 0)));
        Assert.Equal(new Vector3(42, -20, 0), camera.ScreenToWorld(new(540 + 12 * 12, 960, 10)));
        Assert.Equal(new Vector3(30 - 45, -20 - 80, -10), camera.ViewportToWorld(default));
        _stage.App.Screen.Resize(320, 160);
        Assert.Equal(2, camera.Aspect);
        Assert.Equal(new Vector3(30 + 160, -20 + 80, -10), camera.ViewportToWorld(new(1, 1, 0)));
    }

    [Fact]
    public void A_camera_draws_two_views_of_one_scene_into_textures()
    {
        var common = Stage.Put(Stage.Plain(SKColors.Blue, 200, 200), 500, 0).Object;
        Stage.Put(Stage.Plain(SKColors.Red), 500, 0, order: 1).Object.Layer = Layers.Named("Difference Top");
        Stage.Put(Stage.Plain(SKColors.Lime), 500, 0, order: 1).Object.Layer = Layers.Named("Difference Bottom");
        RenderTexture top = new(40, 20),
            bottom = new(40, 20);
        Stage.Put(new(top, pixelsPerUnit: 1), 0, 20);
        Stage.Put(new(bottom, pixelsPerUnit: 1), 0, -20);
        var camera = new SceneObject("views").Add<Camera>(camera => camera.OrthographicSize = 10);
        camera.Transform.Position = new(500, 0, -10);
        camera.Enabled = false;
        void Render()
        {
            (camera.LayerMask, camera.Target) = (Layers.Mask("Default", "Difference Top"), top);
            camera.Render();
            (camera.LayerMask, camera.Target) = (Layers.Mask("Default", "Difference Bottom"), bottom);
            camera.Render();
        }
        common.Add<EachFrame>().Go = Render;
        Assert.Equal(SKColors.Red, _stage.At(0, 20));
        Assert.Equal(SKColors.Lime, _stage.At(0, -20));
        Assert.Equal(SKColors.Blue, _stage.At(15, 20));
        Assert.Equal(2, camera.Aspect);

        // Asking again changes nothing that would have to be drawn.
        _stage.App.World.IsChanged = false;
        _stage.App.Frame(0);
        Assert.False(_stage.App.World.IsChanged);
    }

    [Fact]
    public void A_finish_changes_the_picture_of_one_camera()
    {
        Stage.Put(Stage.Plain(SKColors.Red, 90, 160), 0, 0);
        var overlay = new SceneObject("interface", rectangle: true).Add<Camera>(camera =>
            (camera.Depth, camera.LayerMask) = (1, Layers.Mask("UI"))
        );
        overlay.OrthographicSize = 80;
        Stage.Put(Stage.Plain(SKColors.Red), 0, 40).Object.Layer = Layers.UI;
        // Red becomes blue, and the corners darker.
        _stage.Camera.Finish = new([0, 0, 1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 1, 0], vignette: .5f);
        Assert.Equal((SKColors.Blue, SKColors.Red), (_stage.At(0, 0), _stage.At(0, 40)));
        Assert.InRange(_stage.At(44, -79).Blue, 110, 150);
        _stage.Camera.Finish = null;
        Assert.Equal(SKColors.Red, _stage.At(44, -79));
    }

    sealed class EachFrame : Component
    {
        public Action Go { get; set; } = () => { };

        protected override void OnUpdate() => Go();
    }
}

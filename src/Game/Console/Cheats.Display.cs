using SkiaSharp;

namespace Code.Utility;

/// <summary>What is seen, and how.</summary>
partial class Cheats
{
    static readonly Lazy<Sprite> WhitePixel = new(() => new(new PictureTexture("white", White), pixelsPerUnit: 1));

    public enum Orientation
    {
        Portrait,
        Landscape,
    }

    [Command("enable FPS counter")]
    public void EnableFPSCounter() => Counters.Toggle(Counters.Frames);

    [Command("Zoom", "Core", "enable zoom counter")]
    public void EnableZoomCounter() => Counters.Toggle(Counters.Zoom);

    [Command("Toggle Rendering Debug Panel", "Utils")]
    public void ToggleRenderingDebugPanel(bool enabled) => Counters.Show(Counters.Rendering, enabled);

    [Command("Show Collider", "Core", "enable collider")]
    public void ShowCollider()
    {
        foreach (var item in Get<ILevel>().GetHiddenItems())
        {
            var box = item.Transform.Object.GetBelow<BoxCollider>()!;
            var area = new SceneObject("sprite", box.Transform).Add<SpriteRenderer>(area =>
                (area.Sprite, area.Colour, area.SortingOrder) = (WhitePixel.Value, Colour.White.Fade(.4f), short.MaxValue)
            );
            (area.Transform.LocalPosition, area.Transform.LocalScale) = (box.Centre, box.Size with { Z = 1 });
        }
    }

    [Command("perfect zoom on start", "Core")]
    public void SetDefaultZoomLikeChange()
    {
        Get<ICameraMover>().IncrementZoom(-999);
        Get<ICameraMover>().IncrementZoom(3);
    }

    [Command("Green Background", "Motion")]
    public void GreenBackground() =>
        new SceneObject("green_back").Add<SpriteRenderer>(back =>
        {
            (back.Sprite, back.Colour, back.SortingOrder) = (WhitePixel.Value, new(0, 1, 0, 1), -1);
            back.Transform.LocalScale = new(10000);
        });

    [Command("UI Toggle", "Motion")]
    public void DisableUI(bool enable)
    {
        Get<IWindowFactory>().GetRoot().Object.IsActive = enable;
        foreach (var hud in App.Current.World.Scenes.FindAll<GameUI>())
            (hud.Group.Alpha, hud.Group.TakesHits) = (enable ? 1 : 0, enable);
    }

    /// <summary>The screen changes its shape, and everything that follows it follows by itself.</summary>
    [Command("Orientation", "Motion", Closes = true)]
    public void SetOrientation(Orientation orientation) =>
        App.Current.Computer.Reshape(orientation == Orientation.Portrait ? 9 / 16f : 16 / 9f);

    [Command("Stop animation", "Core", Closes = true)]
    public void StopAnimation()
    {
        var scene = App.Current.World.Scenes.Active;
        foreach (var player in scene.FindAll<ClipPlayer>())
            player.Stop();
        foreach (var machine in scene.FindAll<StateMachine>())
            machine.Enabled = false;
    }

    [Command("Find OS Font", "Core")]
    public void FindOSFont(string character)
    {
        int i = 0;
        foreach (string file in SystemFonts.Files)
            Log.Info($"{i++} - {file} - {SystemFonts.FirstMissing(file, character[..1]) == null}");
    }

    /// <summary>Shows the level as an old engraving, with two knobs for how light that is.</summary>
    [Command("Enable black white", "Mode", "меняет режим игры на уровне", Closes = true)]
    public void EnableBlackWhite()
    {
        var level = Get<PlaceRequest>().Level;
        var grey = GreyPrint.Of(level);
        foreach (var picture in App.Current.World.Scenes.Active.FindAll<SpriteRenderer>())
            picture.SharedMaterial = grey;
        var root = Get<IWindowFactory>().GetRoot().Object.Layer("Black and white");
        Sheet.AsScreen(root);
        Knob(root, 300, level.ColorSwapPow, value => grey[Effect.SwapPower] = level.ColorSwapPow = value);
        Knob(root, 400, level.ColorSwapMul, value => grey[Effect.SwapFactor] = level.ColorSwapMul = value);
        root.SetLayerBelow(Layers.UI);
    }

    static void Knob(SceneObject root, float y, float value, Action<float> set)
    {
        var slider = root.Slider((140, y, 800, 70), 0, 4);
        slider.Value = value;
        slider.Changed += set;
    }

    static SKImage White()
    {
        using var pixel = new SKBitmap(1, 1);
        pixel.SetPixel(0, 0, SKColors.White);
        return SKImage.FromBitmap(pixel);
    }
}

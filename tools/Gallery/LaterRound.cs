using Code.Airplane;
using Code.Bootstrap;
using Code.Core;
using Code.Core.Generation;
using Code.Installer;
using Code.Logic;
using Code.Modes;
using Code.Services.SceneLoadService;
using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.Gallery;

/// <summary>
/// All that a place of the journey hides when it is played again, from near and as a player sees it. The same round always hides the same,
/// so whoever looks at it can refuse what looks wrong, in content/refused.txt.
/// </summary>
static class LaterRound
{
    /// <summary>So many pixels of the picture are seen around a thing, in a cell of the same size.</summary>
    const int Cell = 300,
        Columns = 5,
        Rows = 4;

    /// <summary>Twice as sharp, with room for what lies over the picture at the edges of the screen.</summary>
    const int Screen = 4 * Cell;

    /// <param name="iter">The place, counted on from pass to pass through the journey.</param>
    public static void Print(int iter, string folder)
    {
        using var host = new HeadlessHost(Screen, Screen);
        host.App.Store.Set("complete_tutor", "complete");
        host.App.Store.Set("play_tutor", "complete");
        // Nothing has to be introduced to this player any more.
        host.App.Store.Set("double_tutor", 99);
        host.App.Store.Set("bw_tutor", 99);
        RoamlyGame.Start();
        host.RunUntil(() => Find<SceneContext>() != null && Find<BootScreen>() == null);
        var home = Find<SceneContext>()!.Container;
        var order = home.Resolve<CoreConfig>();
        string level = order.GetLevel(iter).ID;
        var load = home.Resolve<ISceneLoader>().Load(order.At(iter));
        host.RunUntil(() =>
            load.IsCompleted && Find<SceneContext>()?.Container.TryResolve<ICameraReader>()?.IsInitialize() == true
        );
        // The curtain opens.
        host.Run(2 * Time.FrameRate);

        var place = Find<SceneContext>()!.Container;
        var cameras = place.Resolve<EnvironmentData>();
        cameras.UICamera.LayerMask = 0;
        place.Resolve<ICameraMover>().Update = false;
        cameras.GameplayCamera.OrthographicSize = Cell / LevelFile.PixelsPerUnit;
        // At another size the view is first moved back over the picture.
        host.Run();
        host.Picture().Dispose();
        var middle = place.Resolve<ILevel>().GetInstance().GetTransform();
        var things = place.Resolve<ILevel>().GetHiddenItems().Cast<PickableItem>().OrderBy(thing => thing.Look).ToArray();
        Console.WriteLine($"{iter} {level}: {string.Join(' ', things.Select(thing => thing.Look).Distinct())}");
        foreach (var (sheet, part) in things.Chunk(Columns * Rows).Index())
        {
            using var surface = SKSurface.Create(new SKImageInfo(Columns * Cell, Rows * Cell));
            foreach (var (i, thing) in part.Index())
            {
                var at = thing.Transform.Position;
                cameras.GameplayCamera.Transform.Position = at with
                {
                    Y = at.Y + .3f,
                    Z = cameras.GameplayCamera.Transform.Position.Z,
                };
                using var picture = host.Picture();
                var cell = SKRect.Create(i % Columns * Cell, i / Columns * Cell, Cell - 2, Cell - 2);
                surface.Canvas.DrawBitmap(
                    picture,
                    SKRect.Create(Cell, Cell, 2 * Cell, 2 * Cell),
                    cell,
                    new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
                );
                // A picture that is mirrored in later rounds has its points where they are in the first.
                var point = (thing.Transform.Parent!.Object.Get<SpawnPoint>()?.Transform ?? thing.Transform).Position;
                Tag(
                    surface.Canvas,
                    cell,
                    $"{thing.Look} {2048 + 100 * point.X * middle.LocalScale.X:F0} {1536 - 100 * point.Y:F0}"
                );
            }
            using var image = surface.Snapshot();
            using var data = image.Encode(SKEncodedImageFormat.Png, 100);
            File.WriteAllBytes(System.IO.Path.Combine(folder, $"{iter}_{level}_{sheet + 1}.png"), data.ToArray());
        }
    }

    static void Tag(SKCanvas canvas, SKRect cell, string words)
    {
        using var font = new SKFont(SKTypeface.Default, 16);
        using var ink = new SKPaint { IsAntialias = true };
        using var back = new SKPaint { Color = SKColors.White.WithAlpha(200) };
        float width = font.MeasureText(words) + 8;
        canvas.DrawRect(cell.MidX - width / 2, cell.Top, width, 20, back);
        canvas.DrawText(words, cell.MidX, cell.Top + 16, SKTextAlign.Center, font, ink);
    }

    static T? Find<T>()
        where T : class => App.Current.World.Scenes.FindAll<T>(includeInactive: false).FirstOrDefault();
}

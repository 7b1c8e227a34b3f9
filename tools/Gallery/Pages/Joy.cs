/*
 * Shows a cheer over turning rays, three fireworks that repeat, and a curtain that closes and
 * opens again. The rays and fireworks run by themselves from Build on, while buttons drop the
 * words again or start a curtain. Each curtain is a new layer that runs its own sequence and then
 * destroys itself.
 */
namespace Roamly.Gallery.Showing;

/// <summary>Letters that drop in, fireworks, and the curtain between two screens.</summary>
static class Joy
{
    public static void Build(SceneObject page)
    {
        var rays = page.Image(new Art.Rays { Colour = Art.Rays.Night, Strength = .6f }, 540, 880, 1500);
        rays.TakesHits = false;
        // A full turn ends where it began, so the restart shows no jump.
        rays.Transform.SpinTo(360, 60).With(Ease.Linear).Repeat(Loop.Restart);
        page.Image(new Art.Logo(), 540, 460, 640);
        Place words = (90, 640, 900, 180);
        var cheer = page.Group("Words", words).Add<Cheer>(cheer => cheer.Place = words);
        cheer.Drop("Well done!");
        (float X, float Y, SkiaSharp.SKColor Colour)[] fireworks =
        [
            (180, 1000, Art.Palette.Coral),
            (540, 930, Art.Palette.Sun),
            (900, 1000, Art.Palette.Sky),
        ];
        foreach (var (x, y, colour) in fireworks)
        {
            // The delay follows from x, which sets the three off at .2, .6 and 1. Growing and
            // fading share delay and length, so each firework is gone just as it is largest.
            var firework = page.Image(new Art.Firework(colour, (int)x), x, y, 300);
            firework
                .Transform.ScaleTo(1.15f, 1)
                .From(new Vector3(.2f, .2f, 1))
                .With(Ease.Out)
                .Delay(x / 900)
                .Repeat(Loop.Restart);
            firework.FadeTo(0, 1).From(1).With(Ease.In).Delay(x / 900).Repeat(Loop.Restart);
        }
        page.Button(Art.Button.Main, (240, 1240, 600, 168), "Once more", 72).Clicked += () => cheer.Drop("Well done!");
        // The layer is added two levels above the page, so the curtain isn't confined to it. The
        // page must therefore lie at least that deep.
        page.Button(new Art.Button { Colour = Art.Palette.Plum }, (300, 1460, 480, 140), "Curtain", 58).Clicked += () =>
            page.Transform.Parent!.Parent!.Object.Layer("Curtain").Add<Curtain>();
    }

    /// <summary>Closes, waits a moment, opens again and is gone.</summary>
    sealed class Curtain : Component
    {
        Image _front = null!,
            _canvas = null!,
            _sign = null!;

        protected override void OnCreated()
        {
            Object.Add<Blocker>();
            // The three images start with empty places, as Show lays them out at each step.
            _front = Object.Image(new Art.CurtainFront(), default(Place));
            _canvas = Object.Image(new Art.CurtainCanvas(), default(Place));
            _sign = Object.Image(new Art.CurtainSign(), default(Place));
            // Closing takes .55, the wait 1.2 and opening .45, so the layer is gone after 2.2.
            new Sequence()
                .Append(Tween.Value(0, 1, .55f, Show).With(Ease.Out))
                .Wait(1.2f)
                .Append(Tween.Value(1, 0, .45f, Show).With(Ease.In))
                .Of(this)
                .Then(Object.Destroy);
        }

        /// <summary>
        /// Takes 0 for open and 1 for closed. The vista is worked out again at each step, so a
        /// change of screen size is followed even halfway.
        /// </summary>
        void Show(float closed)
        {
            var vista = Art.Vista.For(App.Current.Screen.Width, Screen.Height);
            var (front, canvas, sign) = Art.Curtain.At(closed, vista);
            Sheet.Lay(_front.Rect, front);
            Sheet.Lay(_canvas.Rect, canvas);
            Sheet.Lay(_sign.Rect, sign);
        }
    }
}

/*
 * Puts a text field, a slider and a joystick on one card, each with something that answers to it.
 * The field changes a line of text and the slider resizes a coin, both through events. The
 * joystick is read by Walker at each update instead.
 */
namespace Roamly.Gallery.Showing;

/// <summary>Writing, sliding, steering.</summary>
static class Inputs
{
    public static void Build(SceneObject page)
    {
        var sheet = page.Image(Art.Panel.Card, (60, 310, 960, 1300)).Object;
        sheet.Label("What is your name?", 540, 390, 54);
        var told = sheet.Label("Tap the field and write", 540, 600, 40, Art.Role.SemiBold, Art.Palette.InkSoft);
        sheet.Field((160, 450, 760, 100), "Mira").Ended += name => told.Text = $"Welcome aboard, {name}!";

        var coin = sheet.Image(Art.Icons.Coin, 540, 850, 200);
        var slider = sheet.Slider((160, 680, 760, 70), .3f, 1.4f);
        slider.Changed += size => coin.Transform.LocalScale = new(size, size, 1);
        // Set after the handler is attached; it matches the coin's natural size and lies within .3
        // to 1.4.
        slider.Value = 1;

        var stick = sheet.Joystick(540, 1300, 380);
        sheet.Image(new Art.Thing("Cat"), 540, 1060, 120).Object.Add<Walker>(walker => walker.Stick = stick);
    }

    /// <summary>Goes where the joystick leads.</summary>
    sealed class Walker : Component
    {
        public Joystick Stick { get; set; } = null!;

        protected override void OnUpdate()
        {
            // A stick value of 1 moves the cat by 10 at each update.
            var place = Rect.AnchoredPosition + Stick.Value * 10;
            // Y counts downwards as negative. On the card of 960 by 1300 these limits keep the
            // cat's position 80 from each edge.
            Rect.AnchoredPosition = Vector2.Clamp(place, new(80, -1220), new(880, -80));
        }
    }
}

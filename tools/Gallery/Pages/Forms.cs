/*
 * Shows three separate sections one below the other: a pair of owls, the same photo with and
 * without colours, and things that can be made larger. Build calls one method for each, and they
 * share no state. The first two only show; the last one answers to a toggle.
 */
using Code.Core.BWMode;

namespace Roamly.Gallery.Showing;

/// <summary>What places look like that come again in another form: with pairs, without colours, with larger things.</summary>
static class Forms
{
    const float Bounce = 1.18f,
        BounceTime = .35f;

    public static void Build(SceneObject page)
    {
        Pairs(page);
        Print(page);
        Size(page);
    }

    /// <summary>The first owl is chosen, and bounces with its cell until the other one is tapped.</summary>
    static void Pairs(SceneObject page)
    {
        page.Image(Art.Panel.Card, (60, 340, 960, 330));
        var cell = page.Cell((770, 412, 168, 184), Words.Plain("0/2"));
        cell.Item.Art = new Drawn(new Art.Thing("Owl"));
        // The same time and easing as the chosen owl's keep the two bounces in step, though the
        // cell grows less.
        cell.Transform.ScaleTo(1.08f, BounceTime).With(Ease.Soft).Repeat(Loop.YoYo);
        page.Image(new Art.PairRing(), 250, 505);
        var chosen = page.Image(new Art.Thing("Owl"), 250, 505, 110);
        chosen.Transform.ScaleTo(Bounce, BounceTime).With(Ease.Soft).Repeat(Loop.YoYo);
        page.Image(new Art.Thing("Owl"), 530, 505, 110);
        page.Label("Pairs", 540, 300, 50, Art.Role.OutlineMedium);
    }

    static void Print(SceneObject page)
    {
        page.Label("Without colours", 540, 740, 50, Art.Role.OutlineMedium);
        for (int i = 0; i < 2; i++)
        {
            // The middle of the card, 290 or 790. Card and photo are both laid out from it, so
            // they stay centred on each other.
            float x = 290 + i * 500;
            page.Image(Art.Panel.Card with { Cut = i }, (x - 220, 780, 440, 444));
            var frame = new Art.PhotoFrame { Mat = i == 0 ? Art.Palette.Coral : Art.Palette.InkSoft };
            var photo = page.Photo(frame, (x - 196, 802, 392, 400), Snapshots.Evening);
            if (i == 1)
                photo.Print = GreyPrint.Of(new());
        }
    }

    /// <summary>They grow from their feet.</summary>
    static void Size(SceneObject page)
    {
        page.Image(Art.Panel.Card, (60, 1330, 960, 270));
        // Its count doubles as the index of the next thing, giving the middles 180, 370 and 560.
        var things = new List<Image>();
        foreach (string kind in (string[])["Teapot", "Cactus", "Anchor"])
        {
            var thing = page.Image(new Art.Thing(kind), 180 + things.Count * 190, 1490, 120);
            // With the pivot on the lower edge, scaling leaves the feet at 1560 and moves only the
            // top. The thing is laid again afterwards because its position is measured from the
            // pivot.
            thing.Rect.Pivot = new(.5f, 0);
            Sheet.Lay(thing.Rect, Place.Around(180 + things.Count * 190, 1500, 120, 120));
            things.Add(thing);
        }
        page.Label("Bigger things", 540, 1290, 50, Art.Role.OutlineMedium);
        page.Toggle(880, 1465, isOn: false).Changed += isOn =>
        {
            // Sets the scale outright, so repeated switching doesn't add up. At 1.4 a thing is 168
            // wide, which still fits the 190 between middles.
            foreach (var thing in things)
                thing.Transform.LocalScale = new(isOn ? 1.4f : 1);
        };
    }
}

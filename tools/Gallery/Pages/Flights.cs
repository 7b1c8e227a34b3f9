/*
 * Starts three kinds of flight, each from its own button: a found cat into its cell, coins into a
 * counter, and confetti. Find and Throw build fresh objects at each press, so flights can overlap,
 * and those objects are removed when they are done. Collect runs the game's coin animator between
 * two fixed icons instead, with a sound service that stays silent.
 */
using Code.Core.Coins;
using Code.Facade;
using Code.Services.Audio;
using Code.Services.Localization;

namespace Roamly.Gallery.Showing;

/// <summary>What flies and leaves a trail: clouds with found items, coins into their counter, confetti.</summary>
static class Flights
{
    const int Gain = 10;

    public static void Build(SceneObject page)
    {
        page.Image(new Art.Cell(), (456, 1370, 168, 184));
        page.Image(new Art.Thing("Cat"), 540, 1450, 120);
        page.Button(new Art.Button { Colour = Art.Palette.Sea }, (90, 1370, 320, 150), "Find", 60).Clicked += () => Find(page);

        var from = page.Image(Art.Icons.Coin, 830, 1290, 110);
        var to = page.Image(Art.Icons.Coin, 760, 380, 90);
        var count = page.Label("40", 880, 380, 60, room: 140);
        // Must start at the number the label shows.
        int have = 40;
        var coins = new CoinCollectAnimator(
            new CoinAnimationData().CoinCollectAnimator,
            new Silence(),
            new LocalizationService()
        );
        // The total is raised at once, but the amount before the gain is passed on: the first
        // press hands over 40 and 10, the second 50 and 10. A press during a running animation
        // thus still counts from the right total.
        page.Button(new Art.Button { Colour = Art.Palette.Sun }, (670, 1370, 320, 150), "Collect", 60).Clicked += () =>
            coins.Animation(from, to, count, (have += Gain) - Gain, Gain, default).Forget();

        page.Button(new Art.Button { Colour = Art.Palette.Plum }, (380, 800, 320, 150), "Confetti", 60).Clicked += () =>
            Throw(page);
    }

    static void Find(SceneObject page)
    {
        var flying = page.Group("Flying", (Chance.Range(200, 880), Chance.Range(400, 1000), 0, 0));
        var cloud = CollectItemFacade.Cloud.Create(flying.Transform).Get<CollectItemFacade>()!;
        var cat = new SceneObject("Cat", flying.Transform).Add<Image>();
        cat.Art = new Drawn(new Art.Thing("Cat"));
        cat.SetNativeSize();
        // An empty group at the cell's cat turns page coordinates into the anchored ones that the
        // flying group is measured in.
        var goal = page.Group("Goal", (540, 1450, 0, 0)).Rect.AnchoredPosition;
        // X and Y move for the same .65 with different easing, which bends the path. Y is moved in
        // local coordinates, so the anchored distance is added to the local start. The trail stops
        // on arrival, and the wait leaves PlayComplete .3 before the group goes, taking cloud and
        // cat with it.
        new Sequence()
            .Append(flying.Rect.MoveAnchoredXTo(goal.X, .65f).With(Ease.In))
            .Join(
                flying
                    .Transform.MoveLocalYTo(flying.Transform.LocalPosition.Y + goal.Y - flying.Rect.AnchoredPosition.Y, .65f)
                    .With(Ease.Soft)
            )
            .Call(cloud.StopEmissionTrail)
            .Call(cloud.CollectItemAnimator.PlayComplete)
            .Wait(.3f)
            .Then(flying.Destroy);
    }

    static void Throw(SceneObject page)
    {
        // A Particles has one Art, so each colour gets a group of its own.
        foreach (var colour in (SkiaSharp.SKColor[])[Art.Palette.Coral, Art.Palette.Sun, Art.Palette.Sea, Art.Palette.Leaf])
            page.Group("Confetti", (540, 760, 0, 0))
                .Add<Particles>(paper =>
                {
                    paper.Art = new Drawn(
                        new Art.Panel
                        {
                            Face = colour,
                            Corner = 6,
                            Line = 3,
                            Tone = 3,
                            Drop = 0,
                        }
                    );
                    (paper.Size, paper.EndScale, paper.Burst) = (26, .6f, 12);
                    (paper.Speed, paper.Weight, paper.Spin, paper.Lifetime) = (700, 900, 400, 1.6f);
                    // Nothing else here removes these groups, and each press adds four.
                    paper.DestroysObject = true;
                });
    }

    sealed class Silence : ISound
    {
        /// <summary>
        /// The coin animator asks for an ISound; this one lets it run without playing anything.
        /// </summary>
        public void Play(AudioClip clip) { }
    }
}

namespace Roamly.Gallery.Showing;

/// <summary>What the player should look at: all else lies in the dusk, and only the bright place takes a tap.</summary>
static class Spotlights
{
    public static void Build(SceneObject page)
    {
        int found = 0;
        string[] things = ["Cat", "Puppy", "Cactus", "Anchor", "Kite", "Penguin"];
        for (int i = 0; i < things.Length; i++)
        {
            var thing = page.Image(new Art.Thing(things[i]), 240 + i % 3 * 300, 560 + i / 3 * 560, 220);
            thing.Object.Add<Button>().Clicked += () => page.GetBelow<Hunt>()!.Next(++found);
        }
        var shade = page.Dusk(.78f, sharp: true);
        page.Image(new Art.Spotlight(), 540, 900, 340).TakesHits = false;
        page.Image(new Art.Glimmer(), 540, 900, 340).TakesHits = false;
        page.Add<Hunt>(hunt => hunt.Shade = shade);
        page.Label("Tap what glimmers", 540, 340, 60, Art.Role.OutlineWithShift);
    }

    /// <summary>Leads the light from thing to thing.</summary>
    sealed class Hunt : Component
    {
        const float Radius = 170;

        public Shade Shade { get; set; } = null!;

        protected override void OnCreated() => Next(0);

        public void Next(int thing)
        {
            var rings = Transform.Children.Where(child => child.Object.Name is "Spotlight" or "Glimmer").ToArray();
            var target = Transform.Children[thing % 6].LocalPosition;
            Shade.Corner = Radius;
            Vector3 from = rings[0].LocalPosition;
            Tween
                .Value(
                    0,
                    1,
                    .6f,
                    way =>
                    {
                        var at = Vector3.Lerp(from, target, way);
                        foreach (var ring in rings)
                            ring.LocalPosition = at;
                        Shade.Hole = Box.Around(new(at.X, at.Y), new(2 * Radius));
                    }
                )
                .With(Ease.Soft)
                .Of(this);
            Tween.KillAll(rings[1]);
            rings[1].ScaleTo(1.08f, .6f).From(Vector3.One).With(Ease.Soft).Repeat(Loop.YoYo).Of(rings[1]);
        }
    }
}

namespace Code.Facade;

/// <summary>The cloud that carries a found item, with a trail of mist and stars.</summary>
public sealed class CollectItemFacade : Component
{
    public static readonly Template Cloud = new("level/collect_item", Build, rectangle: true);

    public CollectItemAnimator CollectItemAnimator = null!;
    public Particles[] Trail = [];

    public void StopEmissionTrail()
    {
        foreach (var part in Trail)
            part.IsEmitting = false;
    }

    static void Build(SceneObject root)
    {
        var facade = root.Add<CollectItemFacade>();
        facade.Trail = [Mist(root), Stars(root)];
        var puff = new SceneObject("puff", root.Transform).Add<Image>();
        puff.Art = new Drawn(new Art.Puff());
        puff.TakesHits = false;
        puff.SetNativeSize();
        var animator = root.Add<StateMachine>();
        animator.Add("start", new Clip().Scale(puff.Transform, (0, .2f), (.18f, 1, Ease.Back))).Then("idle");
        animator.Add("idle").On("complete", "complete");
        animator.Add("complete", new Clip().Scale(puff.Transform, (0, 1), (.15f, .6f)).Fade(puff, (0, 1), (.15f, 0)));
        facade.CollectItemAnimator = root.Add<CollectItemAnimator>(states => states.Animator = animator);
    }

    static Particles Mist(SceneObject root) =>
        new SceneObject("mist", root.Transform).Add<Particles>(mist =>
        {
            mist.Art = new Drawn(new Art.Wisp());
            (mist.Size, mist.EndScale, mist.Alpha) = (90, .25f, .22f);
            (mist.Rate, mist.Lifetime) = (200, .3f);
        });

    static Particles Stars(SceneObject root) =>
        new SceneObject("stars", root.Transform).Add<Particles>(stars =>
        {
            stars.Art = new Drawn(Art.Icons.Star);
            (stars.Size, stars.EndScale, stars.Spread) = (44, .4f, 40);
            (stars.Rate, stars.Lifetime, stars.Spin, stars.Weight) = (14, .5f, 120, 200);
        });
}

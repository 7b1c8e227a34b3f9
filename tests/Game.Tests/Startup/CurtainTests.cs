using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class CurtainTests
{
    [Fact]
    public void It_closes_over_a_window_that_has_got_another_shape_since()
    {
        using var host = new HeadlessHost();
        var curtain = Create();
        Close(curtain);
        curtain.PlayHide();
        host.RunUntil(() => curtain.State == LoaderCurtainAnimator.AnimatorState.Wait);
        host.App.Screen.Resize(1920, 1080);
        var other = Create();
        Close(curtain);
        Close(other);
        Assert.Equal(Parts(other), Parts(curtain));

        static LoaderCurtainAnimator Create() => CurtainTemplate.Template.Create().Get<LoaderCurtainAnimator>()!;

        static IEnumerable<Vector3> Parts(LoaderCurtainAnimator curtain) =>
            curtain.Object.GetAllBelow<Image>().Select(static part => part.Transform.Position);

        void Close(LoaderCurtainAnimator one)
        {
            one.PlayShow();
            host.RunUntil(() => one.State == LoaderCurtainAnimator.AnimatorState.Idle);
        }
    }
}

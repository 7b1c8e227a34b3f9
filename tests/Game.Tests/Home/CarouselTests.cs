using System.Numerics;

namespace Code.Airplane.Tests;

public sealed class CarouselTests
{
    static readonly Vector2 Middle = new(540, 1000);

    [Fact]
    public void The_journey_goes_on_for_ever_and_only_photos_in_view_exist()
    {
        using var stage = new HomeStage();
        var tab = stage.Open();
        int places = stage.Config.Progression.Count;
        for (int page = 1; page <= 2 * places; page++)
        {
            stage.Host.Scroll(Middle, -1);
            stage.Host.Run(40);
            Assert.Equal((page, stage.NameOf(page)), (stage.Front.Iter, stage.Front.LevelLabel.Text));
        }
        Assert.Equal(2 * places, stage.Prefs.GetMetaIter());
        Assert.InRange(tab.GetAllBelow<LevelHomePhotoFacade>().Count(), 3, 6);
        for (int i = 0; i < 2 * places; i++)
            stage.Host.Scroll(Middle, 1);
        stage.Host.Run(90);
        Assert.Equal(0, stage.Front.Iter);
    }
}

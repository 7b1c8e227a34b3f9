namespace Roamly.Gallery.Showing;

/// <summary>The quay at four times of the day; a wide window shows the town on both shores.</summary>
static class Sceneries
{
    public static void Build(SceneObject page)
    {
        var time = DayTime.Noon;
        var view = page.Scenery(vista =>
            [
                .. Art.Backdrop.At(time, vista),
                .. Art.Backdrop.TownAt(time, vista),
                Art.Sights.Afloat(116, 1530, 1.5f, Art.Palette.Coral, time),
                Art.Sights.Afloat(968, 1480, 1.25f, Art.Palette.Sun, time),
                new(new Art.Counter(), vista.Band(1760, 1920)),
                .. vista.Wide ? Art.CounterGoods.At(1760) : [],
            ]
        );
        var times = Enum.GetValues<DayTime>();
        for (int i = 0; i < times.Length; i++)
        {
            var next = times[i];
            page.Button(
                new Art.Button { Colour = Art.Palette.Tabs[i] },
                (60 + i % 2 * 490, 620 + i / 2 * 180, 470, 150),
                $"{next}",
                58
            ).Clicked += () =>
            {
                time = next;
                view.Refresh();
            };
        }
    }
}

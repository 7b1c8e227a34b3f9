/*
 * Draws a fixed month and three gift days under it. Build works out where each tile goes and Day
 * decides how it looks, first choosing a kind from the number and then the lettering from the
 * kind. Nothing reads the clock.
 */
namespace Roamly.Gallery.Showing;

/// <summary>Days to play, and gifts for coming back.</summary>
static class Calendar
{
    /// <summary>
    /// Shared by the weekday letters and the days, which keeps them in line. Seven columns take 910
    /// from 85 to 995, leaving 35 to each side of the sheet.
    /// </summary>
    const float Pitch = 130;

    public static void Build(SceneObject page)
    {
        Place sheet = (50, 330, 980, 1010);
        var month = page.Image(new Art.CalendarSheet(), sheet).Object;
        month.Label("December 2026", Art.CalendarSheet.TitleAt(sheet), 64, Art.Role.OutlineWithShift);
        for (int i = 0; i < 7; i++)
            month.Label(
                Words.Plain("MTWTFSS"[i..(i + 1)]),
                85 + Pitch * (i + .5f),
                sheet.Top + 220,
                40,
                colour: i > 4 ? Art.Palette.Coral : Art.Palette.InkSoft
            );
        // The month begins on a Tuesday, so the remainder by 7 is already the column, with Monday
        // as 0, and the quotient is the row. Day 1 lands in column 1, row 0; day 7 in column 0,
        // row 1; day 31 in column 3, row 4. A month with another first weekday needs an offset in
        // both.
        for (int day = 1; day <= 31; day++)
            Day(month, Place.Around(85 + Pitch * (day % 7 + .5f), sheet.Top + 324 + day / 7 * 134, 112, 112), day);
        Art.DayKind[] gifts = [Art.DayKind.Done, Art.DayKind.Open, Art.DayKind.Chosen];
        for (int i = 0; i < gifts.Length; i++)
        {
            Place place = (90 + i * 304, 1380, 288, 290);
            var gift = page.Image(new Art.GiftDay(gifts[i]), place).Object;
            gift.Label(Words.Plain($"Day {i + 1}"), Art.GiftDay.HeadOf(place), 36, colour: Art.Palette.Cream);
            gift.Image(i == 1 ? Art.Icons.Magnifier : Art.Icons.Coin, place.MidX, place.Top + 160, 130);
        }
    }

    static void Day(SceneObject month, Place place, int day)
    {
        // The 22nd acts as today. Later days are caught by the second arm, so the last one gets
        // only earlier days that the list doesn't name.
        var kind = day switch
        {
            22 => Art.DayKind.Chosen,
            > 22 => Art.DayKind.Plain,
            3 or 9 or 10 or 17 or 21 => Art.DayKind.Open,
            _ => Art.DayKind.Done,
        };
        var look = new Art.DayTile(kind);
        var (role, letters, colour) = kind switch
        {
            Art.DayKind.Chosen => (Art.Role.OutlineMedium, 56f, Art.Palette.Cream),
            Art.DayKind.Done => (Art.Role.Bold, 30f, Art.Palette.Leaf),
            Art.DayKind.Open => (Art.Role.ExtraBold, 46f, Art.Palette.Ink),
            _ => (Art.Role.Bold, 44f, Art.Palette.Mist),
        };
        month.Image(look, place).Object.Label(Words.Plain($"{day}"), look.Inside(place), letters, role, colour);
    }
}

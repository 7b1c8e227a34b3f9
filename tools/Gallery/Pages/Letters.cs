namespace Roamly.Gallery.Showing;

/// <summary>The seven roles, other scripts, and what happens to words that are too long.</summary>
static class Letters
{
    static readonly (string Language, string Words)[] Tongues =
    [
        ("de", "Größe wählen, Überraschung"),
        ("uk", "Знайди всі предмети"),
        ("ja", "港の市場で、猫を探そう！"),
        ("zh-CN", "在港口市场寻找小猫"),
        ("ko", "항구 시장에서 고양이 찾기"),
    ];

    public static void Build(SceneObject page)
    {
        var roles = Enum.GetValues<Art.Role>();
        page.Image(new Art.Panel(), (40, 290, 480, 560));
        page.Image(new Art.Panel { Face = Art.Palette.Sea }, (560, 290, 480, 560));
        for (int i = 0; i < roles.Length; i++)
            page.Label(
                $"{roles[i]}",
                i < 4 ? 280 : 800,
                (i < 4 ? 370 : 400) + i % 4 * (i < 4 ? 130 : 170),
                54 + i % 4 * 8,
                roles[i],
                room: 420
            );
        for (int i = 0; i < Tongues.Length; i++)
        {
            var label = page.Label(Tongues[i].Words, 540, 980 + i * 62, 44, Art.Role.OutlineMedium);
            label.Font = new RoleFont(Art.Role.OutlineMedium, Tongues[i].Language);
        }
        var sheet = page.Image(Art.Panel.Card, (140, 1280, 800, 380)).Object;
        sheet.Label(
            "<color=#F92357>The postman</color> cannot reach us. Check your connection and try again.",
            (180, 1290, 720, 160),
            45,
            Art.Role.SemiBold,
            paragraph: true
        );
        page.Label("Letters on a wave", 540, 900, 60, Art.Role.OutlineWithShift).Object.Add<Wave>();
        var narrow = sheet.Group("Narrow", (180, 1460, 720, 80));
        narrow.Image(new Art.Inset(), (180, 1460, 720, 80));
        narrow.Label("Words shrink into their place", (196, 1460, 688, 80), 52, Art.Role.Bold);
        narrow.Rect.WidthTo(260, 2.5f).With(Ease.Soft).Repeat(Loop.YoYo);
        foreach (Transform child in narrow.Transform.Children)
            ((RectTransform)child).Stretch();
        sheet.Label("0", 540, 1594, 60).Object.Add<Countdown>();
    }

    /// <summary>Runs through the line that it bends.</summary>
    sealed class Wave : Component
    {
        protected override void OnUpdate()
        {
            float now = (float)Time.Now;
            Object.Get<Label>()!.Bend = share => 14 * MathF.Sin(share * 9 - now * 4);
        }
    }

    /// <summary>Changes ten times a second and makes no garbage.</summary>
    sealed class Countdown : Component
    {
        readonly char[] _letters = new char[16];

        protected override void OnUpdate()
        {
            double left = 600 - Time.Now % 600;
            int count = 0;
            Put((int)left / 60);
            _letters[count++] = ':';
            Put((int)left % 60);
            _letters[count++] = '.';
            _letters[count++] = (char)('0' + (int)(left * 10) % 10);
            Object.Get<Label>()!.Run(_letters.AsSpan(0, count));

            void Put(int number)
            {
                number.TryFormat(_letters.AsSpan(count), out int written, "00");
                count += written;
            }
        }
    }
}

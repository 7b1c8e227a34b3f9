namespace Code.Challenges;

/// <summary>The other face of the tab: all levels at once, two in a row.</summary>
static class ChallengeGridTab
{
    const float Width = 492,
        Height = 366;

    static readonly Template Cell = new("elements/challenges/grid_level", BuildCell);

    public static readonly Template Template = new(
        "windows/challenge_grid",
        static root =>
        {
            Sheet.AsScreen(root);
            var list = ChallengeTabWindow.List<ChallengeLevelGridPooledDataProvider>(
                root,
                new(36, 446),
                Cell,
                new(Width, Height),
                new(24, 24),
                columns: 2
            );
            ChallengeTabWindow.Title(root, "tab_challenges");
            ChallengeTabWindow.Awning(root);
            var view = root.Add<ChallengeLevelSelectorGridView>(view => view.Controller = list);
            root.Add<TemplateContext>(context => context.Installers = [new ListInstaller<ChallengeLevelSelectorGridView>(view)]);
        }
    );

    static void BuildCell(SceneObject root)
    {
        Sheet.AsPart(root, Width, Height);
        Place photo = (24, 24, 444, 196);
        var card = ChallengeCard.Build(root, (0, 0, Width, Height), photo);
        var face = card.Face;
        card.Lock = face.Image(Art.Icons.Lock, photo.MidX, photo.MidY, 96).Object;
        card.Tick = face.Image(Art.Badge.Done, photo.Right - 34, 316, 60).Object;
        card.Play = face.Image(ChallengeCard.PlaySign, photo.Right - 70, photo.Bottom - 66, 112).Object;
        root.Add<ChallengeLevelGridView>(view =>
        {
            view.Card = card;
            view.NameLabel = face.Label(Words.Plain(""), photo.Left + 4, 262, 40, align: TextAlign.Left, room: 436);
            view.LevelLabel = face.Label(
                Words.Plain(""),
                photo.Left + 4,
                318,
                36,
                Art.Role.SemiBold,
                Art.Palette.InkSoft,
                TextAlign.Left,
                210
            );
            var time = face.Group("Time", (photo.Right - 204, 282, 200, 72));
            time.Add<LineLayout>(line => (line.Alignment, line.Spacing) = (Alignment.Right, 12));
            time.Image(Art.Icons.Timer, photo.Right - 160, 314, 52);
            (view.CountRoot, view.ProgressLabel) = (time, time.Label(Words.Plain(""), photo.Right - 60, 318, 38, room: 130));
            view.Difficulty = ChallengeLevelDifficultyView.Build(face, (photo.Left + 12, photo.Bottom - 62, 180, 50), 32);
        });
    }
}

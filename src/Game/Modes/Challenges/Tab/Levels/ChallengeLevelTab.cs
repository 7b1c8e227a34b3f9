namespace Code.Challenges;

/// <summary>The second page of the tab: the levels of a group, as stations along a way.</summary>
static class ChallengeLevelTab
{
    const float Width = 1000,
        Height = 222,
        Pitch = 246,
        StationX = 88,
        StationSize = 92;

    static readonly Template Cell = new("elements/challenges/level", BuildCell);

    public static readonly Template Template = new(
        "windows/challenge_levels",
        static root =>
        {
            Sheet.AsScreen(root);
            var list = ChallengeTabWindow.List<ChallengeLevelPooledDataProvider>(
                root,
                new(40, 440),
                Cell,
                new(Width, Height),
                new(0, Pitch - Height)
            );
            var view = root.Add<ChallengeLevelSelectorView>(view =>
            {
                (view.Controller, view.LevelDataProvider) = (list, (ChallengeLevelPooledDataProvider)list.DataProvider);
                view.Title = ChallengeTabWindow.Title(root, Words.Plain(""), 20);
                view.ReturnButton = root.Button(Art.RoundButton.Back, 92, 346, 108);
            });
            root.Add<TemplateContext>(context => context.Installers = [new ListInstaller<ChallengeLevelSelectorView>(view)]);
        }
    );

    static void BuildCell(SceneObject root)
    {
        Sheet.AsPart(root, Width, Height);
        const float middle = Height / 2,
            left = 500;
        var line = root.Image(new Art.Trail(0), (StationX - 13, middle + StationSize / 2 - 6, 26, Pitch - StationSize + 12));
        var station = root.Image(new Art.Badge(), StationX, middle, StationSize);
        var card = ChallengeCard.Build(root, (174, 0, 826, Height), (198, 22, 270, 174));
        var face = card.Face;
        float x = Width - 92,
            y = middle - 4;
        card.Lock = face.Image(Art.Icons.Lock, x, y, 92).Object;
        card.Tick = face.Image(new Art.Marker(Art.Mark.Found), x, y, 92).Object;
        card.Play = face.Image(ChallengeCard.PlaySign, x, y, 124).Object;
        root.Add<ChallengeLevelView>(view =>
        {
            (view.Card, view.Line, view.Station) = (card, line, station);
            view.Number = station.Object.Label(Words.Plain(""), StationX, middle - 2, 46, room: StationSize);
            view.PreviewItem = face.Group("Item", Place.Around(left + 50, 78, 104, 104)).Add<Image>();
            view.PreviewItem.Fit = ImageFit.Inside;
            view.ItemsCountLabel = face.Label(Words.Plain(""), left + 120, 80, 56, align: TextAlign.Left, room: 180);
            view.DifficultyView = ChallengeLevelDifficultyView.Build(face, (left, 146, 220, 56), 34);
        });
    }
}

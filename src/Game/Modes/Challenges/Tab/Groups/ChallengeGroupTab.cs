namespace Code.Challenges;

/// <summary>The first page of the tab: the groups, each with its picture and how far the player is.</summary>
static class ChallengeGroupTab
{
    const float Width = 1000,
        Height = 280;

    static readonly Template Cell = new("elements/challenges/group", BuildCell);

    public static readonly Template Template = new(
        "windows/challenge_groups",
        static root =>
        {
            Sheet.AsScreen(root);
            var list = ChallengeTabWindow.List<ChallengeGroupPooledDataProvider>(
                root,
                new(40, 440),
                Cell,
                new(Width, Height),
                new(0, 22)
            );
            ChallengeTabWindow.Title(root, "tab_challenges");
            var view = root.Add<ChallengesGroupSelectorView>(view => view.Controller = list);
            root.Add<TemplateContext>(context => context.Installers = [new ListInstaller<ChallengesGroupSelectorView>(view)]);
        }
    );

    static void BuildCell(SceneObject root)
    {
        Sheet.AsPart(root, Width, Height);
        var button = root.Button(Art.Panel.Row with { Corner = 40, Drop = 14, Tone = 9 }, (0, 0, Width, Height));
        var face = button.Object.Get<ButtonLook>()!.Face.Object;
        root.Add<ChallengeGroupView>(view =>
        {
            view.Button = button;
            view.Photo = PlacePhoto.Build(face, ChallengeGroupView.FrameOf(0), (22, 21, 386, 238));
            view.NameLabel = face.Label(Words.Plain(""), 444, 78, 56, align: TextAlign.Left, room: 520);
            view.ProgressLabel = face.Label(
                Words.Plain(""),
                444,
                144,
                40,
                Art.Role.SemiBold,
                Art.Palette.InkSoft,
                TextAlign.Left,
                420
            );
            view.Progress = face.Bar((444, 186, 420, 46), 0);
            view.Tick = face.Image(new Art.Marker(Art.Mark.Found), Width - 74, 209, 92).Object;
            var arrow = Art.Signs.Right with { Bare = true, Colour = Art.Palette.InkSoft };
            view.Arrow = face.Image(arrow, Width - 60, 209, 84).Object;
        });
    }
}

namespace Code.Difference;

/// <summary>The tab: the photo of the next level on the line, and a second one that peeps out behind it.</summary>
static class DifferencePlayTab
{
    public static readonly Template Template = new("windows/differences", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        root.Across(new Art.WashingLine(), static vista => Art.WashingLine.Across(vista));
        var behind = root.Image(Art.Panel.Card with { Cut = 4 }, Place.Around(540, 960, 860, 540)).Object;
        var second = PlacePhoto.Build(behind, Art.PhotoFrame.Plain, Place.Around(540, 960, 804, 484));
        behind.Transform.LocalAngle = -4;
        var card = root.Image(Art.Panel.Card, (60, 352, 960, 716)).Object;
        var first = PlacePhoto.Build(card, new Art.PhotoFrame { Mat = Art.Palette.Sky }, (90, 382, 900, 520));
        var number = card.Label(Words.Plain(""), 540, 988, 76, room: 800);
        foreach (int side in (int[])[-1, 1])
            root.Image(new Art.Peg(), 540 + side * 340, 358).TakesHits = false;
        root.Image(Art.Icons.Magnifier, 900, 1096, 250).TakesHits = false;
        var play = root.Button(Art.Button.Main, (240, 1410, 600, 176), "ui_play", 88, Art.Icons.Play, 92);
        play.Object.Add<PlayButtonScaler>();
        root.Across(new Art.Awning { Colour = Art.Palette.Sky, Slant = 0 }, static vista => Art.Awning.Over(vista));
        root.Add<TemplateContext>(context => context.Installers = [new DifferenceV2Installer(play, number, [first, second])]);
    }
}

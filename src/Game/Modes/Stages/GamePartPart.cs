namespace Code.Modes.Stages;

/// <summary>The strip with the stages, and the passage from one to the next.</summary>
sealed class GamePartPart : HudPart
{
    const float SelectorSize = 78;

    GamePartStageProgressFacade _progress = null!;

    public override void Build(GameUI hud)
    {
        var way = StagesPart.Way;
        var strip = hud.Object.Image(Art.Panel.Row with { Face = Art.Palette.Paper, Corner = 40 }, StagesPart.Strip).Object;
        _progress = strip.Add<GamePartStageProgressFacade>(progress =>
        {
            progress.Way = way;
            progress.Coin = strip.Image(Art.Icons.Coin, way.Right, way.MidY, 84);
            progress.Selector = Selector(strip, Place.Around(way.Left, way.MidY, SelectorSize, SelectorSize));
        });
    }

    public override void InstallBindings()
    {
        Container.BindInterfaces<GamePartStageProgress>().AsSingle().WithArguments(_progress);
        Container.BindInterfaces<GamePartStageCompleteAnimator>().AsSingle();
    }

    static GamePartStageSelectorFacade Selector(SceneObject strip, Place place)
    {
        var badge = strip.Image(new Art.Badge { Colour = Art.Palette.Sun }, place).Object;
        return badge.Add<GamePartStageSelectorFacade>(selector =>
            selector.Label = badge.Label(Words.Plain(""), place.MidX, place.MidY - 2, 48, room: 70)
        );
    }
}

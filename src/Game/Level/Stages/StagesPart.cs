using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.UI;

/// <summary>A strip below the panel that divides the level into stages, if the configuration says how long they are.</summary>
public sealed class StagesPart : HudPart
{
    /// <summary>The strip hangs below the panel, which covers its upper edge.</summary>
    public static readonly Place Strip = (158, 120, 536, 150),
        Way = (214, 210, 420, 20);

    /// <summary>The middle of what stands beside the strip, and the top of what has no room there.</summary>
    public const float Beside = 838,
        Below = 284;

    const float FaceSize = 84;

    StageProgressUpdate _progress = null!;
    ProfileIconFacade _face = null!;

    /// <summary>Finds in a stage; 0 for a level without stages.</summary>
    public static int Length => Math.Max(0, AppHost.RemoteConfig.Get<int>(Keys.StageItemCount));

    public override void Build(GameUI hud)
    {
        var strip = hud.Object.Image(Art.Panel.Row with { Face = Art.Palette.Paper, Corner = 40 }, Strip).Object;
        strip.IsActive = false;
        _progress = strip.Add<StageProgressUpdate>(progress =>
        {
            progress.Way = Way;
            progress.Line = strip.Image(new Art.StageLine(0), Way);
            strip.Image(Art.Icons.Gift, Way.Right, Way.MidY - 2, 80);
            _face = ProfileIconFacade.Build(strip, Place.Around(Way.Left, Way.MidY, FaceSize, FaceSize));
            progress.Traveller = _face.Rect;
        });
    }

    public override void InstallBindings()
    {
        Container.BindInterfaces<Stage>().AsSingle().WithArguments(Length);
        Container.BindInterfaces<StageAds>().AsSingle();
        Container.BindInterfaces<StageProgressUpdate>().FromInstance(_progress);
        Container.BindInterfaces<ProgressBar>().AsCached().WithArguments(_progress);
        Container.BindInterfaces<ProfileIcon>().AsSingle().WithArguments(_face);
    }
}

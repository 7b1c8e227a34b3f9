using System.Globalization;

namespace Code.Modes.Stages;

public interface IGamePartStageProgress
{
    GamePartStageProgressFacade Facade { get; }

    /// <summary>Puts the number on the present stage.</summary>
    void SetupCurrentSelector();
}

/// <summary>Shows the stages of the level, and which of them is played.</summary>
public sealed class GamePartStageProgress(IGamePartStageAdvance stage, GamePartStageProgressFacade facade)
    : IPostPlay,
        IGamePartStageProgress
{
    public GamePartStageProgressFacade Facade => facade;

    public void PostPlay()
    {
        facade.Build(stage.Stages.Length);
        foreach (var done in facade.Elements.Take(stage.CurrentIter))
            done.ActiveImmediately();
        SetupCurrentSelector();
    }

    public void SetupCurrentSelector()
    {
        facade.Selector.Transform.Position = facade.Elements[stage.CurrentIter].Transform.Position;
        facade.Selector.Label.Text = (stage.CurrentIter + 1).ToString(CultureInfo.InvariantCulture);
    }
}

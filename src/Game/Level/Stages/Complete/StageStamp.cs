namespace Code.UI.StageComplete;

/// <summary>Says which stage is done, and how many things were found.</summary>
public sealed class StageStamp : Component
{
    public Label Title = null!,
        Count = null!;

    public void Construct(ILevel level, IStageCount? stage, ILocalization texts)
    {
        int all = stage?.Things ?? level.GetAllItem().Count,
            found = stage?.Things ?? all - level.Left;
        Count.Text = $"{found}/{all}";
        if (stage != null)
            texts.Write(Title, "ui_stage_done", stage.Number);
    }
}

/// <summary>The stage that was done just now.</summary>
public interface IStageCount
{
    /// <summary>Counted from 1.</summary>
    int Number { get; }

    /// <summary>How many things it had.</summary>
    int Things { get; }
}

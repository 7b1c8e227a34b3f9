namespace Code.Airplane;

/// <summary>The endless row of places on the home screen.</summary>
public interface IScroll : IWinStage
{
    /// <summary>Whether the next visit of the home screen begins at the page that is shown now.</summary>
    bool Update { get; set; }

    /// <summary>Sees to it that there are pages around this one.</summary>
    void Refresh(int page);
}

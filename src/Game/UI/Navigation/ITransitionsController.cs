namespace Code.UI.Element;

/// <summary>Plays the motions of something by their names.</summary>
public interface ITransitionsController
{
    /// <summary>Ends with the motion. One that is not known ends at once.</summary>
    Task PlayAsync(string id);
}

namespace Code.Airplane;

/// <summary>What a layout of the home screen shows of the way into a level.</summary>
public interface IPlayFacade
{
    /// <summary>Raised when the show after a win has come to its end.</summary>
    event Action? AnimationComplete;

    /// <summary>Lets the button come back after that show. In its first frame there is nothing to press.</summary>
    ClipPlayer GetAnimation();

    /// <summary>What starts the place in front, if there is one button for all places.</summary>
    Button? GetButton() => null;
}

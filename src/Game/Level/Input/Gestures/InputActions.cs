namespace Code.Input;

/// <summary>What the hands of the player can do in a level, as one map of actions for the whole run.</summary>
public sealed class InputActions : IDisposable
{
    const string Map = """
        { "name": "Gameplay", "actions": [
          { "name": "PressPositionMouse", "binding": { "composite": "OneModifier", "parts": {
            "modifier": { "path": "<Mouse>/leftButton" },
            "binding": { "path": "<Mouse>/position" } } } },
          { "name": "PressPositionTouch0", "binding": { "composite": "OneModifier", "parts": {
            "modifier": { "path": "<Touchscreen>/touch0/press" },
            "binding": { "path": "<Touchscreen>/touch0/position" } } } },
          { "name": "PressPositionTouch1", "binding": { "composite": "OneModifier", "parts": {
            "modifier": { "path": "<Touchscreen>/touch1/press" },
            "binding": { "path": "<Touchscreen>/touch1/position" } } } },
          { "name": "PressPositionTouch2", "binding": { "composite": "OneModifier", "parts": {
            "modifier": { "path": "<Touchscreen>/touch2/press" },
            "binding": { "path": "<Touchscreen>/touch2/position" } } } },
          { "name": "PressPositionTouch3", "binding": { "composite": "OneModifier", "parts": {
            "modifier": { "path": "<Touchscreen>/touch3/press" },
            "binding": { "path": "<Touchscreen>/touch3/position" } } } },
          { "name": "PressPositionTouch4", "binding": { "composite": "OneModifier", "parts": {
            "modifier": { "path": "<Touchscreen>/touch4/press" },
            "binding": { "path": "<Touchscreen>/touch4/position" } } } },
          { "name": "PressPositionPen", "binding": { "composite": "OneModifier", "parts": {
            "modifier": { "path": "<Pen>/press" },
            "binding": { "path": "<Pen>/position" } } } },
          { "name": "PositionedScrollMouse", "binding": { "composite": "PositionedDelta", "parts": {
            "Delta": { "path": "<Mouse>/scroll/y", "processors": "Scale(factor=0.01)" },
            "Position": { "path": "<Mouse>/position" } } } }
        ] }
        """;

    public InputActions()
    {
        PositionedDeltaComposite.Init();
        Gameplay = ActionMap.Parse(Map, App.Current.Input);
        PositionedScrollMouse = Gameplay.Find(nameof(PositionedScrollMouse));
    }

    public ActionMap Gameplay { get; }

    /// <summary>The place of each pointer while it is pressed: the mouse, five fingers, the pen.</summary>
    public IEnumerable<InputAction> PressPositions =>
        Gameplay.Actions.Where(static action => action.Name.StartsWith("PressPosition", StringComparison.Ordinal));

    public InputAction PositionedScrollMouse { get; }

    public void Dispose() => Gameplay.Disable();
}

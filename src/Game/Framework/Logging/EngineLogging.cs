namespace Mirvane.Foundation;

public sealed class EngineLogging : ILogging
{
    public void Log(string text) => Roamly.Engine.Log.Info(text);
}

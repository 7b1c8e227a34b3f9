namespace Code.Data;

/// <summary>What the player has done in the levels of events.</summary>
public interface IEventProgress : IProgress;

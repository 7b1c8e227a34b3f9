namespace Code.Data;

/// <summary>What the player has done in levels of pairs beside the journey.</summary>
public interface IDoubleProgress : IProgress;

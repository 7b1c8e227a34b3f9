namespace Code.Core.BWMode;

/// <summary>What the player has done in grey pictures beside the journey.</summary>
public interface IBWProgress : IProgress;

namespace Code.Core.PvP;

/// <summary>What the rival sees of the race, and its countdown.</summary>
public sealed record RaceView(IPlayerTracker Player, IBotTracker Bot, IBotWish Wish, IPlayerDeltaTracker Pace, IBotTimer Timer);

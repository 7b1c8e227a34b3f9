/*
 * Gathers the settings of the bot's parts in one object and binds each of them separately, so that
 * a part can ask for its own record alone. Every property starts with a default instance, so a
 * record that is not set still has something to bind.
 */
namespace Code.Core.PvP;

/// <summary>How rivals play: one record for each of their parts.</summary>
public sealed class BotData : SettingsData
{
    public Bot.Settings Bot { get; init; } = new();
    public PlayerDeltaTracker.Settings PlayerDeltaTracker { get; init; } = new();
    public BotDefaultState.Settings BotDefaultState { get; init; } = new();
    public BotForceState.Settings BotForceState { get; init; } = new();
    public BotForwardForceState.Settings BotForwardForceState { get; init; } = new();
    public PvPStateTracker.Settings PvPStateTracker { get; init; } = new();
    public BotWish.Settings BotWish { get; init; } = new();
    public MimicBot.Settings MimicBot { get; init; } = new();
    public BotWinObserver.Settings BotWinObserver { get; init; } = new();

    /// <summary>
    /// A new property needs its own line here, or its settings stay unbound.
    /// </summary>
    public override void InstallBindings()
    {
        Bind(Bot);
        Bind(PlayerDeltaTracker);
        Bind(BotDefaultState);
        Bind(BotForceState);
        Bind(BotForwardForceState);
        Bind(PvPStateTracker);
        Bind(BotWish);
        Bind(MimicBot);
        Bind(BotWinObserver);
    }
}

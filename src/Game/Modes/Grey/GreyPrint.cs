namespace Code.Core.BWMode;

/// <summary>Shows pictures like old engravings.</summary>
public static class GreyPrint
{
    /// <summary>The print that suits the picture of a level.</summary>
    public static Material Of(LevelDescriptor level) =>
        new()
        {
            [Effect.SwapBlend] = 1,
            [Effect.SwapPower] = level.ColorSwapPow,
            [Effect.SwapFactor] = level.ColorSwapMul,
        };
}

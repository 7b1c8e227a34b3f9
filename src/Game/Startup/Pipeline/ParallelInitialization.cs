namespace Code.Bootstrap;

static class ParallelInitialization
{
    /// <summary>Starts all at once, in order, and reports the mean of their progress.</summary>
    public static Task InitializeAllAsync(this IReadOnlyList<IAsyncInitializable> all, CancellationToken ct, Action<float> report)
    {
        float[] progresses = new float[all.Count];
        return Step.All([
            .. all.Select((one, index) => one.InitializeAsync(ct, new Progress<float>(value => Update(index, value)))),
        ]);

        void Update(int index, float value)
        {
            progresses[index] = Math.Clamp(value, 0, 1);
            report(progresses.Average());
        }
    }
}

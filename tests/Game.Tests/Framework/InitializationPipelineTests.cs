using Roamly.Engine;

namespace Code.Tests;

public sealed class InitializationPipelineTests
{
    readonly List<float> _reports = [];

    [Fact]
    public async Task Each_initializer_has_its_share_of_the_progress()
    {
        var pipeline = new InitializationPipeline(
            new Reporting(),
            new Reporting(-.2f, 0, .5f, 1.7f),
            new Reporting(),
            new Reporting()
        );

        await pipeline.InitializeAsync(default, new Listener(_reports.Add));

        Assert.Equal([0, .25f, .25f, .375f, .5f, 1], _reports);
        Assert.Equal(InitializationState.Success, pipeline.State);
    }

    [Fact]
    public async Task A_cancelled_run_ends_after_the_initializer_under_way_and_is_not_repeated()
    {
        using var source = new CancellationTokenSource();
        source.Cancel();
        var first = new Reporting(1);
        var pipeline = new InitializationPipeline(first, new Reporting(1));

        await Assert.ThrowsAsync<OperationCanceledException>(() =>
            pipeline.InitializeAsync(source.Token, new Listener(_reports.Add))
        );
        await pipeline.InitializeAsync(default, new Listener(_reports.Add));

        Assert.Equal([0, .5f], _reports);
        Assert.Equal(InitializationState.Failed, pipeline.State);
    }

    [Theory]
    [InlineData(0, 0, new[] { 0f, 1 })]
    [InlineData(2.5f, 180, new[] { 0, 0, .4f, .8f, 1 })]
    public void A_delay_counts_whole_seconds(float delay, int frames, float[] reports)
    {
        using var host = new HeadlessHost();
        var wait = new DelayInitializer(delay).InitializeAsync(default, new Listener(_reports.Add));
        int passed = 0;
        host.RunUntil(() => wait.IsCompleted || passed++ > 1000);

        Assert.InRange(passed, frames, frames + 2);
        Assert.Equal(reports, _reports.Where((report, i) => i < 2 || report != _reports[i - 1]));
    }

    sealed class Reporting(params float[] values) : IInitializer
    {
        public Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
        {
            foreach (float value in values)
                progress!.Report(value);
            return Task.CompletedTask;
        }
    }

    sealed class Listener(Action<float> heard) : IProgress<float>
    {
        public void Report(float value) => heard(value);
    }
}

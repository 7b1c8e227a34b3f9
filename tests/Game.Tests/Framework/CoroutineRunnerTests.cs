using System.Collections;
using Roamly.Engine;

namespace Code.Tests;

public sealed class CoroutineRunnerTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _steps = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Routines_stop_one_by_one_or_all_of_a_target()
    {
        ICoroutineRunner runner = new SceneObject("project").Add<CoroutineRunner>();
        object lamp = new();
        var free = Count("free");
        runner.StartCoroutine(free);
        runner.StartCoroutine(Count("first"), lamp);
        runner.StartCoroutine(Count("second"), lamp);
        Assert.Equal(["free", "first", "second"], _steps);

        runner.StopAllCoroutinesForTarget(lamp);
        runner.StartCoroutine(Count("third"), lamp);
        _steps.Clear();
        _host.Run();
        Assert.Equal(["free", "third"], _steps);

        runner.StopCoroutine(free);
        runner.StopCoroutine(free);
        runner.StopCoroutine(Count("never started"));
        _steps.Clear();
        _host.Run();
        Assert.Equal(["third"], _steps);
    }

    IEnumerator Count(string name)
    {
        while (true)
        {
            _steps.Add(name);
            yield return null;
        }
    }
}

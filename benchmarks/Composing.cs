using System.Diagnostics;

namespace Roamly.Benchmarks;

/// <summary>What it costs to bind and build a scene of some 300 services, each of which asks for two others.</summary>
static class Composing
{
    const int Rows = 17,
        Times = 9;

    public static void Report()
    {
        // Any classes do: they only make one service differ from the next.
        var marks = typeof(object)
            .Assembly.GetExportedTypes()
            .Where(type => type is { IsClass: true, IsGenericType: false })
            .Take(Rows)
            .ToArray();
        var times = Enumerable.Range(0, Times).Select(_ => Compose(marks)).ToArray();
        Console.WriteLine($"composing a scene     {times.Order().ElementAt(Times / 2):f1} ms, the first time {times[0]:f1} ms");
    }

    static double Compose(Type[] marks)
    {
        var types = marks
            .SelectMany(row => marks.Select(column => typeof(Service<,>).MakeGenericType(row, column)))
            .Concat(marks.Select(mark => typeof(Part<>).MakeGenericType(mark)))
            .ToArray();
        long start = Stopwatch.GetTimestamp();
        var container = new Container();
        foreach (var type in types)
            container.Bind(type, typeof(IInitializable)).To(type).AsSingle();
        new HookRunner(container).Initialize();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    sealed class Part<T> : IInitializable
    {
        public void Initialize() { }
    }

    sealed class Service<TRow, TColumn>(Part<TRow> row, Part<TColumn> column) : IInitializable
    {
        public void Initialize()
        {
            ArgumentNullException.ThrowIfNull(row);
            ArgumentNullException.ThrowIfNull(column);
        }
    }
}

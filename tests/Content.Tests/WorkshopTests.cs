using Roamly.Engine;
using Roamly.Illustration;

namespace Roamly.ContentBuilder.Tests;

public sealed class WorkshopTests : IDisposable
{
    readonly string _root = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_root, recursive: true);

    /// <summary>Packs a text file, and counts how often it had to.</summary>
    sealed class Copying(string root, string name) : Job(name)
    {
        public int Times;

        public override IReadOnlyList<string> Inputs => [$"{Name}.txt"];

        public override IEnumerable<Pack> Make()
        {
            Interlocked.Increment(ref Times);
            Thread.Sleep(50);
            yield return new(Name, [new(Name, "Text", File.ReadAllBytes(Path.Combine(root, $"{Name}.txt")))]);
        }
    }

    Workshop Workshop(string output) => new(new Repository(_root), Path.Combine(_root, "shelf"), Path.Combine(_root, output));

    string Read(string output, string key) =>
        System.Text.Encoding.UTF8.GetString(new BuiltContent(Path.Combine(_root, output)).Bytes(key));

    [Fact]
    public void Only_what_has_changed_is_done_again()
    {
        Copying one = new(_root, "one"),
            two = new(_root, "two");
        File.WriteAllText(Path.Combine(_root, "one.txt"), "1");
        File.WriteAllText(Path.Combine(_root, "two.txt"), "2");
        Assert.Equal(2, Workshop("out").Build([one, two]));
        Assert.Equal(0, Workshop("out").Build([one, two]));
        File.WriteAllText(Path.Combine(_root, "two.txt"), "3");
        Assert.Equal(1, Workshop("out").Build([one, two]));
        Assert.Equal((1, 2, "3"), (one.Times, two.Times, Read("out", "two")));

        Workshop("out").Build([two]);
        Assert.Equal(["two.bundle"], Directory.GetFiles(Path.Combine(_root, "out"), "*.bundle").Select(Path.GetFileName));
    }

    [Fact]
    public void Builds_at_the_same_time_share_the_work_and_both_get_everything()
    {
        var job = new Copying(_root, "one");
        File.WriteAllText(Path.Combine(_root, "one.txt"), "1");
        Parallel.For(0, 8, i => Workshop($"out{i % 4}").Build([job]));
        Assert.Equal(1, job.Times);
        Assert.All(Enumerable.Range(0, 4), i => Assert.Equal("1", Read($"out{i}", "one")));
    }

    [Fact]
    public void A_place_is_drawn_anew_when_something_changes_that_it_names_itself_or_through_others()
    {
        void Write(string name, string text) => File.WriteAllText(Path.Combine(_root, "art", $"{name}.cs"), text);
        Directory.CreateDirectory(Path.Combine(_root, "art"));
        Write("Harbour", "public sealed partial class Harbour\n{\n    void Build() => Boat.Put();\n}");
        Write("Harbour.Bay", "public sealed partial class Harbour { }");
        Write("Boat", "static class Boat\n{\n    public static void Put() => new Sail(3);\n}");
        Write("Sail", "readonly record struct Sail(int Size);");
        Write("Desert", "public sealed class Desert\n{\n    void Build() => Camel.Put();\n}");
        Write("Camel", "static class Camel { }");
        var sources = new Sources(new(_root), "art");
        Assert.Equal(["art/Boat.cs", "art/Harbour.Bay.cs", "art/Harbour.cs", "art/Sail.cs"], sources.Of("Harbour"));
    }

    [Fact]
    public void The_same_source_gives_the_same_bytes()
    {
        var effect = Effects.All().First(effect => effect.Name == "firework");
        Job[] jobs = [new CollectionJob(Collections.Pets), new EffectsJob([effect]), new FlagsJob(), new ProfileJob()];
        string Hash(Job job) => Bundle.HashOf([.. job.Make().SelectMany(pack => pack.Files).SelectMany(file => file.Bytes)]);
        Assert.All(jobs, job => Assert.Equal(Hash(job), Hash(job)));
    }
}

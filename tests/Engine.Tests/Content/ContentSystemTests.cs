using System.Text;

namespace Roamly.Engine.Tests;

public sealed class ContentSystemTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("roamly-content").FullName;
    readonly HeadlessHost _host = new();
    int _disposed;

    public ContentSystemTests()
    {
        string letters = Pack("letters", ("a", "A"), ("b", "B")),
            words = Pack("words", ("word", "a b"));
        var catalog = Catalog.Write(
            [new("letters", letters, 0, []), new("words", words, 0, ["letters"])],
            [new("a", "Text", "letters"), new("b", "Text", "letters"), new("word", "Word", "words")]
        );
        File.WriteAllBytes(Path.Combine(_folder, Catalog.File), catalog);
        Content.Shipped = _folder;
        Content.Start().Wait();
        Content.AddLoader("Text", bag => Encoding.UTF8.GetString(bag.Bytes));
        Content.AddLoader(
            "Word",
            bag => new Word(string.Concat(bag.LoadAll<string>(Encoding.UTF8.GetString(bag.Bytes).Split(' '))), () => _disposed++)
        );
    }

    ContentSystem Content => _host.App.Content;

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void An_asset_is_shared_and_freed_with_its_last_handle()
    {
        var first = Content.Load<Word>("word");
        int told = 0;
        first.Completed += _ => told++;
        Assert.False(first.IsDone);
        first.Wait();
        Assert.Equal("AB", first.Result!.Letters);
        var second = Content.Load<Word>("word");
        second.Completed += _ => told++;
        second.Wait();
        Assert.Same(first.Result, second.Result);
        Assert.Equal(2, told);

        first.Release();
        first.Release();
        Assert.Equal(0, _disposed);
        second.Release();
        Assert.Equal(1, _disposed);
        Assert.False(second.IsValid);
    }

    [Fact]
    public void A_load_comes_back_on_the_frame_loop()
    {
        var load = Content.Load<string>("a");
        _host.RunUntil(() => load.IsDone);
        Assert.Equal("A", load.Result);
    }

    [Theory]
    [InlineData("nothing", "no content 'nothing'")]
    [InlineData("b", "cannot be loaded as Word")]
    public void A_load_that_cannot_work_says_why(string key, string reason)
    {
        var load = Content.Load<Word>(key);
        load.Wait();
        Assert.False(load.Succeeded);
        Assert.Contains(reason, load.Error!.Message);
    }

    [Fact]
    public void A_damaged_bundle_hurts_nothing_else()
    {
        string file = Path.Combine(_folder, "words.bundle");
        var whole = File.ReadAllBytes(file);
        File.WriteAllBytes(file, whole[..^3]);
        var broken = Content.Load<Word>("word");
        var sound = Content.Load<string>("a");
        broken.Wait();
        sound.Wait();
        Assert.Contains("'words' is damaged", broken.Error!.Message);
        Assert.True(sound.Succeeded);
    }

    [Fact]
    public void A_damaged_delivery_does_not_hide_what_came_with_the_program()
    {
        string hash = Content.Find("word")!.Dependencies[0].BundleHash!;
        string kept = Directory.CreateDirectory(Path.Combine(Content.Cache.Folder, "words")).FullName;
        File.WriteAllText(Path.Combine(kept, $"{hash}.bundle"), "no bundle");
        Assert.Equal([hash], Content.Cache.Versions("words"));
        Assert.Equal("AB", Content.Load<Word>("word").Waited().Result!.Letters);
        Assert.Empty(Content.Cache.Versions("words"));
        Assert.Throws<ArgumentException>(() => Content.Cache.Clear("../letters"));
    }

    [Fact]
    public void A_catalog_that_is_read_anew_disturbs_nobody_who_reads()
    {
        bool enough = false;
        Content.AddLoader(
            "Text",
            bag =>
            {
                int read = 0;
                for (; !enough || read < 1000; read++)
                    _ = bag.Bytes;
                return read;
            }
        );
        ContentHandle<int>[] loads = [Content.Load<int>("a"), Content.Load<int>("b")];
        for (int i = 0; i < 500; i++)
            Content.Start().Wait();
        enough = true;
        Assert.All(loads, load => Assert.Null(load.Waited().Error));
    }

    [Fact]
    public void A_scene_is_loaded_by_key_and_unloaded_with_its_handle()
    {
        Content.Add(new Template("Harbour", root => new SceneObject("boat", root.Transform)));
        Assert.Throws<ArgumentException>(() => Content.Add(new Template("Harbour", _ => { })));
        var load = Content.LoadScene("Harbour");
        Assert.True(load.Succeeded);
        Assert.Equal("Harbour", _host.App.World.Scenes.Active.Roots.Single().Name);
        load.Release();
        Assert.Empty(_host.App.World.Scenes.Loaded);
        Assert.IsType<KeyNotFoundException>(Content.LoadScene("Moon").Error);
    }

    string Pack(string name, params (string Key, string Text)[] files) =>
        Bundle.Write(
            Path.Combine(_folder, $"{name}.bundle"),
            files.Select(file => new BundleFile(file.Key, "Text", Encoding.UTF8.GetBytes(file.Text)))
        );

    sealed record Word(string Letters, Action Freed) : IDisposable
    {
        public void Dispose() => Freed();
    }
}

static class Waiting
{
    public static ContentHandle<T> Waited<T>(this ContentHandle<T> handle)
    {
        handle.Wait();
        return handle;
    }
}

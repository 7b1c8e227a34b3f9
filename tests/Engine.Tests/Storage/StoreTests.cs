namespace Roamly.Engine.Tests;

public sealed class StoreTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("store").FullName;

    string Data => Path.Combine(_folder, "data");
    string File => Path.Combine(Data, "saved.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Values_are_there_at_the_next_start()
    {
        using (var host = new HeadlessHost(dataFolder: Data))
        {
            var store = host.App.Store;
            store.Set("lives", 5);
            store.Set("name", "Ann \"of\" Ürzig\n");
            store.Set("volume", 2f);
            store.Set("gone", 1);
            store.Delete("gone");
        }

        var next = new Store(File);
        Assert.Equal((5, "Ann \"of\" Ürzig\n", 2f), (next.GetInt("lives"), next.GetText("name"), next.GetFloat("volume")));
        Assert.False(next.Has("gone"));
        Assert.Equal((7, "none"), (next.GetInt("name", 7), next.GetText("lives", "none")));
    }

    [Fact]
    public void A_change_is_on_disk_within_a_moment_and_together_with_all_else_of_its_frame()
    {
        using var host = new HeadlessHost(dataFolder: Data);
        for (int i = 1; i <= 3; i++)
        {
            host.App.Store.Set("found", i);
            host.App.Store.Set("coins", i);
            host.RunUntil(() => Read("found") == i);
            Assert.Equal(i, Read("coins"));
        }
    }

    [Fact]
    public void A_long_text_is_put_together_once_for_each_writing()
    {
        var store = new Store(File);
        int finds = 0,
            written = 0;
        for (; finds < 5; finds++)
            store.Set("progress", () => $"{finds} finds, {++written} written");
        Assert.True(store.Has("progress"));
        store.Save();
        Assert.Equal("5 finds, 1 written", new Store(File).GetText("progress"));
        Assert.Equal("5 finds, 1 written", store.GetText("progress"));
    }

    [Fact]
    public void What_belongs_together_reaches_the_disk_together()
    {
        var store = new Store(File);
        store.Set("magnets", 1);
        store.Hold();
        store.Set("magnets", 0);
        store.Save();
        Assert.Equal(1, Read("magnets"));
        store.Set("found", 4);
        store.Release();
        store.Save();
        Assert.Equal((0, 4), (Read("magnets"), Read("found")));
    }

    [Fact]
    public void What_could_not_be_written_is_tried_again_without_a_further_change()
    {
        using var host = new HeadlessHost(dataFolder: Data);
        Directory.CreateDirectory(File + ".new");
        host.App.Store.Set("found", 1);
        host.RunUntil(() => host.App.Store.IsFailing);
        Directory.Delete(File + ".new");
        host.RunUntil(() => Read("found") == 1 && !host.App.Store.IsFailing);
    }

    [Fact]
    public void The_last_good_save_survives_a_full_disk_and_an_end_in_the_middle()
    {
        var store = new Store(File);
        store.Set("found", 1);
        Assert.True(store.Save());

        // Something in the way of the new file stands for a disk that takes no more.
        Directory.CreateDirectory(File + ".new");
        store.Set("found", 2);
        Assert.False(store.Save());
        Assert.Equal(1, Read("found"));

        Directory.Delete(File + ".new");
        Assert.True(store.Save());
        Assert.Equal(2, Read("found"));

        System.IO.File.WriteAllText(File + ".new", "{\"fou");
        Assert.Equal(2, Read("found"));
    }

    [Theory]
    [InlineData("damaged")]
    [InlineData("missing")]
    [InlineData("a folder")]
    public void Whatever_happens_to_the_file_the_copy_of_the_run_before_takes_its_place(string state)
    {
        for (int run = 1; run <= 2; run++)
        {
            var store = new Store(File);
            store.Set("run", run);
            store.Save();
            Assert.Equal(StoreOrigin.Whole, store.Origin);
        }
        System.IO.File.Delete(File);
        if (state == "damaged")
            System.IO.File.WriteAllText(File, "{\"run\":2,");
        else if (state == "a folder")
            Directory.CreateDirectory(Path.Combine(File, "photos"));

        // Twice: a run that ends before it saves leaves everything as it was.
        Assert.Equal(1, Read("run"));
        var next = new Store(File);
        Assert.Equal((1, StoreOrigin.Copy), (next.GetInt("run"), next.Origin));
        if (state == "damaged")
            Assert.Equal("{\"run\":2,", System.IO.File.ReadAllText(File + ".damaged"));
        next.Set("run", 3);
        Assert.True(next.Save());
        Assert.Equal(3, Read("run"));

        System.IO.File.Delete(File);
        Assert.Equal(1, Read("run"));
        System.IO.File.WriteAllText(File + ".previous", "");
        Assert.Equal((StoreOrigin.Lost, false), (new Store(File).Origin, new Store(File).Has("run")));
    }

    [Fact]
    public void Any_file_of_values_can_take_its_place()
    {
        Directory.CreateDirectory(Data);
        System.IO.File.WriteAllText(File, """{"a":3,"b":3000000000,"c":1.5,"d":true,"e":{"x": [1, null]},"f":null,"g":"t"}""");

        var store = new Store(File);

        Assert.Equal((3, 1.5f, 1), (store.GetInt("a"), store.GetFloat("c"), store.GetInt("d")));
        Assert.Equal(
            ("3000000000", """{"x":[1,null]}""", "null", "t"),
            (store.GetText("b"), store.GetText("e"), store.GetText("f"), store.GetText("g"))
        );
    }

    int Read(string key) => new Store(File).GetInt(key);
}

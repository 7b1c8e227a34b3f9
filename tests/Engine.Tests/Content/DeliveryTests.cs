using System.Text;
using Roamly.Tests;

namespace Roamly.Engine.Tests;

/// <summary>A program with an old content, a server with a newer one, and all that can happen between them.</summary>
public sealed class DeliveryTests : IDisposable
{
    /// <summary>More than is sent in one piece.</summary>
    static readonly string Large = string.Concat(Enumerable.Range(0, 50_000).Select(i => $"{i:x8}"));

    readonly string _folder = Directory.CreateTempSubdirectory("roamly-delivery").FullName;
    FileServer _server;
    HeadlessHost _host;

    public DeliveryTests()
    {
        Directory.CreateDirectory(Web);
        _server = new(Web);
        Ship(("harbour", "harbour", "old"), ("list", "list", "1"));
        Start();
    }

    ContentSystem Content => _host.App.Content;
    string Web => Path.Combine(_folder, "web");
    string Shipped => Path.Combine(_folder, "program");
    string Data => Path.Combine(_folder, "data");

    public void Dispose()
    {
        _host.Dispose();
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_new_place_is_known_at_once_and_comes_when_it_is_wanted()
    {
        Publish(("harbour", "harbour", "old"), ("list", "list", "2"), ("market", "market", Large));
        Assert.True(Update());
        Assert.Equal("2", Load("list"));
        Assert.DoesNotContain(_server.Asked, path => path.Contains("market") || path.Contains("harbour"));

        Assert.Equal(0, Content.SizeToDownload(["harbour", "list"]).Result);
        Assert.InRange(Content.SizeToDownload(["market", "harbour"]).Result, Large.Length, Large.Length + 500);
        var download = Content.Download(["market"]);
        Finish(download.Handle);
        Assert.Equal(download.TotalBytes, download.DownloadedBytes);
        Assert.Equal(0, Content.SizeToDownload(["market"]).Result);

        _server.Dispose();
        Start();
        Assert.Equal((Large, "2", "old"), (Load("market"), Load("list"), Load("harbour")));
    }

    [Fact]
    public void What_the_player_has_is_replaced_as_a_whole_or_not_at_all()
    {
        Publish(("harbour", "harbour", Large), ("list", "list", "2"));
        _server.CutAfter = 0;
        Assert.ThrowsAny<Exception>(() => Update());
        Assert.Equal(("old", "1"), (Load("harbour"), Load("list")));
        Start();
        Assert.Equal("1", Load("list"));
        _server.CutAfter = null;

        // Nobody waits for it any more when it has come, so the next start has it.
        Content.FetchUpdate().Wait();
        Assert.Equal(("old", "1"), (Load("harbour"), Load("list")));
        Start();
        Assert.Equal((Large, "2"), (Load("harbour"), Load("list")));

        // Without the cache, or with another program, the program's own content counts again.
        string[] cached = Directory.GetDirectories(Content.Cache.Folder, "harbour");
        Directory.Delete(cached.Single(), recursive: true);
        Start();
        Assert.Equal(("old", "1"), (Load("harbour"), Load("list")));
    }

    [Fact]
    public void Something_fetched_meanwhile_keeps_the_newest_catalog_waiting()
    {
        Publish(("harbour", "harbour", "old"), ("list", "list", "2"), ("market", "market", "quiet"));
        Assert.True(Update());
        Start();
        Publish(("harbour", "harbour", "old"), ("list", "list", "3"), ("market", "market", "crowded"));
        Content.FetchUpdate().Wait();
        Finish(Content.Download(["market"]).Handle);
        Start();
        Assert.Equal(("2", "quiet"), (Load("list"), Load("market")));
        Assert.True(Update());
        Assert.Equal(("3", "crowded"), (Load("list"), Load("market")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_download_that_is_cut_again_and_again_comes_in_the_end(bool canResume)
    {
        Publish(("harbour", "harbour", "old"), ("list", "list", "1"), ("market", "market", Large));
        Assert.True(Update());
        _server.CanResume = canResume;
        _server.CutAfter = canResume ? 150_000 : 450_000;
        _server.Asked.Clear();
        var download = Content.Download(["market"]).Handle;
        Finish(download);
        Assert.Equal(Large, Load("market"));
        Assert.Equal(canResume, _server.Asked.Count > 2);
        Assert.All(_server.Asked.Skip(1), path => Assert.Contains(" from ", path));
    }

    [Fact]
    public void A_killed_program_goes_on_where_it_was()
    {
        Publish(("harbour", "harbour", "old"), ("list", "list", "1"), ("market", "market", Large));
        Assert.True(Update());
        _server.SilentAfter = 200_000;
        var download = Content.Download(["market"]);
        _host.RunUntil(() => download.DownloadedBytes == 200_000);
        Start();
        Assert.InRange(Content.SizeToDownload(["market"]).Result, Large.Length - 200_000, Large.Length - 199_500);
        _server.SilentAfter = null;
        Finish(Content.Download(["market"]).Handle);
        Assert.EndsWith(" from 200000", _server.Asked.Last());
        Assert.Equal(Large, Load("market"));
    }

    [Fact]
    public void Trouble_has_a_name()
    {
        Publish(("harbour", "harbour", "old"), ("list", "list", "1"), ("market", "market", Large));
        Assert.True(Update());
        _server.SilentAfter = 10;
        Start(patience: .2);
        Assert.Equal(DownloadTrouble.Connection, Trouble());
        _server.SilentAfter = null;
        _server.Instead = "Welcome! Please tell us the number of your room.";
        Assert.Equal(DownloadTrouble.Connection, Trouble());
        _server.Instead = null;
        string file = Directory.GetFiles(Path.Combine(Web, "bundles", "market")).Single();
        byte[] whole = File.ReadAllBytes(file);
        File.WriteAllBytes(file, [.. whole[..^1], 0]);
        _server.Asked.Clear();
        Assert.Equal(DownloadTrouble.Content, Trouble());
        Assert.Equal(2, _server.Asked.Count);
        Assert.Empty(Directory.GetFiles(Path.Combine(Content.Cache.Folder, "market")));
        _server.Dispose();
        Assert.Equal(DownloadTrouble.Connection, Trouble());
        Assert.Equal("1", Load("list"));
    }

    [Fact]
    public void A_full_disk_keeps_no_half_bundle()
    {
        Publish(("harbour", "harbour", "old"), ("list", "list", "1"), ("market", "market", Large));
        Assert.True(Update());
        string disk = Directory.CreateDirectory(Path.Combine(Content.Cache.Folder, "market")).FullName,
            filler = Path.Combine(disk, "filler");
        Assert.SkipUnless(
            OperatingSystem.IsLinux() && Call("mount", "-t", "tmpfs", "-o", "size=1m", "tmpfs", disk),
            "A disk of one megabyte can only be mounted by root on Linux."
        );
        try
        {
            File.WriteAllBytes(filler, new byte[800_000]);
            Assert.Equal(DownloadTrouble.Storage, Trouble());
            Assert.Equal([filler], Directory.GetFiles(disk));

            // Half of it has come by an earlier run; others have taken the rest.
            string bundle = Directory.GetFiles(Path.Combine(Web, "bundles", "market")).Single(),
                part = Path.Combine(disk, Path.ChangeExtension(Path.GetFileName(bundle), ".part"));
            File.WriteAllBytes(part, File.ReadAllBytes(bundle)[..150_000]);
            Assert.Equal(DownloadTrouble.Storage, Trouble());
            Assert.EndsWith(" from 150000", _server.Asked.Last());
            Assert.Equal([filler], Directory.GetFiles(disk));
            File.Delete(filler);
            Finish(Content.Download(["market"]).Handle);
            Assert.Equal(Large, Load("market"));
        }
        finally
        {
            _host.Dispose();
            Call("umount", disk);
        }
    }

    [Fact]
    public void A_damaged_copy_makes_room_for_a_good_one()
    {
        Publish(("harbour", "harbour", "old"), ("list", "list", "2"), ("market", "market", "crowded"));
        Assert.True(Update());
        Finish(Content.Download(["market"]).Handle);
        foreach (string file in Directory.GetFiles(Content.Cache.Folder, "*.bundle", SearchOption.AllDirectories))
            File.WriteAllBytes(file, [.. File.ReadAllBytes(file)[..^1], 0]);
        Start();
        Assert.Equal(("crowded", "2"), (Load("market"), Load("list")));
    }

    [Theory]
    [InlineData("<html>Welcome! Please tell us the number of your room.</html>", "cannot be used")]
    [InlineData("""{"Bundles":[{"Name":"../a","Hash":"HASH","Size":1,"Dependencies":[]}]}""", "'../a'")]
    [InlineData("""{"Bundles":[{"Name":"a","Hash":"HASH","Size":-1,"Dependencies":[]}]}""", "-1 bytes")]
    [InlineData("""{"Bundles":[{"Name":"a","Hash":"HASH","Size":99999999999,"Dependencies":[]}]}""", "99999999999 bytes")]
    [InlineData("""{"Bundles":[],"Entries":[]}""", "lacks 'harbour'")]
    [InlineData("endless", "has no end")]
    public void An_answer_that_cannot_be_right_changes_nothing(string answer, string complaint)
    {
        _server.Instead = answer == "endless" ? new string(' ', 5 << 20) : answer.Replace("HASH", new string('a', 32));
        var error = Assert.ThrowsAny<Exception>(() => Update());
        Assert.Contains(complaint, error.Message);
        Assert.Equal("old", Load("harbour"));
    }

    [Fact]
    public void Only_safe_addresses_are_asked()
    {
        var computer = _host.App.Computer;
        Assert.NotNull(ContentServer.At("https://example.org/roamly", computer));
        Assert.Null(ContentServer.At("http://example.org", computer));
        Assert.Null(ContentServer.At("file:///etc", computer));
        Assert.Null(ContentServer.At("", computer));
    }

    /// <summary>The next start of the program.</summary>
    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(_host))]
    void Start(double patience = 10)
    {
        _host?.Dispose();
        _host = new(dataFolder: Data);
        _server.Connect(_host.App.Computer);
        Content.Shipped = Shipped;
        Content.AddLoader("Text", static bag => Encoding.UTF8.GetString(bag.Bytes));
        Content.Server = ContentServer.At(_server.Address, _host.App.Computer, TimeSpan.FromSeconds(patience));
        Content.Start().Wait();
    }

    bool Update()
    {
        var update = Content.FetchUpdate();
        _host.RunUntil(() => update.IsDone);
        if (update.Error != null)
            throw update.Error;
        if (update.Result)
            Content.ApplyUpdate();
        return update.Result;
    }

    DownloadTrouble? Trouble()
    {
        var download = Content.Download(["market"]).Handle;
        _host.RunUntil(() => download.IsDone);
        return (download.Error as DownloadException)?.Trouble;
    }

    static bool Call(string program, params string[] arguments)
    {
        using var call = System.Diagnostics.Process.Start(program, arguments);
        call.WaitForExit();
        return call.ExitCode == 0;
    }

    void Finish(ContentHandle handle)
    {
        _host.RunUntil(() => handle.IsDone);
        Assert.Null(handle.Error);
    }

    string? Load(string key)
    {
        var load = Content.Load<string>(key);
        load.Wait();
        return load.Result;
    }

    void Ship(params (string Bundle, string Key, string Text)[] files) =>
        Pack(Shipped, Shipped, bundle => $"{bundle}.bundle", files);

    void Publish(params (string Bundle, string Key, string Text)[] files) =>
        Pack(Path.Combine(Web, Computer.Version), Path.Combine(Web, "bundles"), null, files);

    /// <summary>Writes bundles of one text each, and their catalog.</summary>
    static void Pack(string catalog, string bundles, Func<string, string>? name, (string Bundle, string Key, string Text)[] files)
    {
        Directory.CreateDirectory(catalog);
        var packed = new List<CatalogBundle>();
        foreach (var (bundle, key, text) in files)
        {
            string folder = Directory.CreateDirectory(name == null ? Path.Combine(bundles, bundle) : bundles).FullName,
                file = Path.Combine(folder, "new"),
                hash = Bundle.Write(file, [new(key, "Text", Encoding.UTF8.GetBytes(text))]);
            packed.Add(new(bundle, hash, new FileInfo(file).Length, []));
            File.Move(file, Path.Combine(folder, name?.Invoke(bundle) ?? $"{hash}.bundle"), overwrite: true);
        }
        File.WriteAllBytes(
            Path.Combine(catalog, Catalog.File),
            Catalog.Write(packed, files.Select(file => new CatalogEntry(file.Key, "Text", file.Bundle)))
        );
    }
}

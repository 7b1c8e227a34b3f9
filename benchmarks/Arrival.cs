using System.Net;

namespace Roamly.Benchmarks;

/// <summary>Fifty megabytes of content that arrive from a server on this computer while the camera moves.</summary>
public sealed class Arrival : IDisposable
{
    const int Size = 50_000_000,
        Piece = 64 << 10;

    /// <summary>Milliseconds between two pieces: all of it takes about as long as the camera moves.</summary>
    const int Pause = 9;

    readonly HttpListener _server = new();
    readonly string _folder = Directory.CreateTempSubdirectory("arrival").FullName;
    readonly ContentDownload _download;

    public Arrival()
    {
        var content = App.Current.Content;
        content.Shipped = _folder;
        File.WriteAllBytes(CatalogPath, Catalog.Write([], []));
        content.Start().Wait();
        string address = $"http://localhost:{Random.Shared.Next(20_000, 40_000)}/";
        _server.Prefixes.Add(address);
        _server.Start();
        Task.Run(ServeAsync);
        WriteBundle();
        content.Server = ContentServer.At(address, App.Current.Computer);
        content.FetchUpdate().Wait();
        content.ApplyUpdate();
        GC.Collect();
        _download = content.Download(["new"]);
    }

    string CatalogPath => Path.Combine(_folder, Catalog.File);
    string BundlePath => Path.Combine(_folder, "new.bundle");

    public void Report() => Console.WriteLine($"meanwhile             {_download.DownloadedBytes / 1e6:f0} MB arrived");

    public void Dispose()
    {
        _server.Close();
        Directory.Delete(_folder, recursive: true);
    }

    void WriteBundle()
    {
        byte[] bytes = new byte[Size];
        new Random(1).NextBytes(bytes);
        string hash = Bundle.Write(BundlePath, [new("new", "Data", bytes)]);
        var bundle = new CatalogBundle("new", hash, new FileInfo(BundlePath).Length, []);
        File.WriteAllBytes(CatalogPath, Catalog.Write([bundle], [new("new", "Data", "new")]));
    }

    async Task ServeAsync()
    {
        byte[] piece = new byte[Piece];
        while (_server.IsListening)
        {
            var context = await _server.GetContextAsync();
            bool isBundle = context.Request.RawUrl!.EndsWith(".bundle", StringComparison.Ordinal);
            using var file = File.OpenRead(isBundle ? BundlePath : CatalogPath);
            context.Response.ContentLength64 = file.Length;
            for (int read; (read = file.Read(piece)) > 0; await Task.Delay(Pause))
                context.Response.OutputStream.Write(piece, 0, read);
            context.Response.Close();
        }
    }
}

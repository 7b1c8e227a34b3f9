using System.Collections.Concurrent;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging;
using Roamly.Engine;
using Path = System.IO.Path;

namespace Roamly.Tests;

/// <summary>A web server on this computer that gives away the files of a folder, and can be as bad as real ones.</summary>
sealed class FileServer : IAsyncDisposable, IDisposable
{
    readonly string _folder;
    readonly WebApplication _app;
    readonly CancellationTokenSource _end = new();
    readonly HttpClient _client = new();

    /// <param name="port">0 takes a free one.</param>
    public FileServer(string folder, int port = 0)
    {
        _folder = folder;
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.UseUrls($"http://127.0.0.1:{port}");
        _app = builder.Build();
        _app.Run(AnswerAsync);
        // Tests have a frame loop of their own, for which nothing here must wait.
        Task.Run(() => _app.StartAsync()).Wait();
        Address = _app.Urls.Single();
    }

    public string Address { get; }

    public int Port => new Uri(Address).Port;

    /// <summary>What was asked for, with the byte from which on.</summary>
    public ConcurrentQueue<string> Asked { get; } = new();

    /// <summary>Whether it can begin in the middle of a file.</summary>
    public bool CanResume { get; set; } = true;

    /// <summary>After how many bytes of each answer the connection breaks.</summary>
    public int? CutAfter { get; set; }

    /// <summary>After how many bytes of each answer it says nothing as long as this is set.</summary>
    public int? SilentAfter { get; set; }

    /// <summary>After how many bytes of each answer only single ones follow: enough that nobody takes it for silent.</summary>
    public int? SlowAfter { get; set; }

    /// <summary>What it says instead of any file, as a hotel does that wants a name first.</summary>
    public string? Instead { get; set; }

    /// <summary>Gives a computer a way to all servers.</summary>
    public void Connect(Computer computer)
    {
        computer.Internet = static () => Internet.LocalNetwork;
        computer.Send = (question, stop) => _client.SendAsync(question, HttpCompletionOption.ResponseHeadersRead, stop);
    }

    public void Dispose() => Task.Run(() => DisposeAsync().AsTask()).Wait();

    public async ValueTask DisposeAsync()
    {
        await _end.CancelAsync();
        await _app.DisposeAsync();
    }

    async Task AnswerAsync(HttpContext context)
    {
        string path = context.Request.Path.Value!.TrimStart('/');
        long from = context.Request.GetTypedHeaders().Range?.Ranges.Single().From ?? 0;
        Asked.Enqueue(from > 0 ? $"{path} from {from}" : path);
        var answer = context.Response;
        string file = Path.Combine(_folder, path);
        if (Instead != null)
        {
            await answer.WriteAsync(Instead);
            return;
        }
        if (!File.Exists(file))
        {
            answer.StatusCode = StatusCodes.Status404NotFound;
            return;
        }
        byte[] bytes = await File.ReadAllBytesAsync(file);
        if (from > 0 && CanResume)
        {
            answer.StatusCode =
                from < bytes.Length ? StatusCodes.Status206PartialContent : StatusCodes.Status416RangeNotSatisfiable;
            answer.Headers.ContentRange = $"bytes {from}-{bytes.Length - 1}/{bytes.Length}";
            bytes = bytes[(int)Math.Min(from, bytes.Length)..];
        }
        answer.ContentLength = bytes.Length;
        await SendAsync(context, bytes);
    }

    async Task SendAsync(HttpContext context, byte[] bytes)
    {
        const int piece = 100_000;
        int cut = Math.Min(bytes.Length, CutAfter ?? int.MaxValue);
        for (int sent = 0; sent < cut; )
        {
            int next = Math.Min(piece, Math.Min(cut, SilentAfter ?? SlowAfter ?? int.MaxValue) - sent);
            if (next <= 0)
            {
                await Task.Delay(10, _end.Token);
                if (SlowAfter == null)
                    continue;
                next = 1;
            }
            await context.Response.Body.WriteAsync(bytes.AsMemory(sent, next));
            await context.Response.Body.FlushAsync();
            sent += next;
        }
        if (cut == bytes.Length)
            return;
        // What was sent would be lost with a connection that breaks at once.
        await Task.Delay(50);
        context.Abort();
    }
}

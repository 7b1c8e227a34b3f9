using Roamly.Engine;
using Roamly.Tests;
using Path = System.IO.Path;

namespace Code.Core.PvP.Tests;

/// <summary>Where the player comes from, asked of a real server on this computer.</summary>
public sealed class CountryTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly string _folder = Directory.CreateTempSubdirectory("country").FullName;
    readonly FileServer _server;
    readonly HttpClient _client = new();
    readonly List<string> _reports = [];

    public CountryTests()
    {
        _server = new(_folder);
        _host.App.Computer.Download = (address, stop) => _client.GetStringAsync(address, stop);
        _host.App.Computer.Region = "FR";
        PelloqManager.Instance.Tracking.Sink = _reports.Add;
    }

    public void Dispose()
    {
        _host.Dispose();
        _client.Dispose();
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    string Ask(string address, int times = 1)
    {
        var tracker = new PvPLocationTracker(new(new()), new() { Address = address });
        string code = "";
        for (int i = 0; i < times; i++)
        {
            var answer = tracker.GetCountryCodeAsync(default);
            _host.RunUntil(() => answer.IsCompleted);
            code = answer.Result;
        }
        return code;
    }

    [Theory]
    [InlineData("""{ "country": "Italy", "countryCode": "IT" }""", "IT", true, "")]
    [InlineData("""{ "country": "Nowhere" }""", "FR", false, "")]
    [InlineData("<html>Who are you?</html>", "FR", false, "not_valide_json")]
    [InlineData(null, "FR", false, "cannot_resolve_destination_host")]
    public void The_server_is_asked_once_and_a_good_answer_is_kept(string? answer, string code, bool isKept, string trouble)
    {
        if (answer != null)
            File.WriteAllText(Path.Combine(_folder, "json"), answer);
        Assert.Equal(code, Ask(_server.Address + "/json", times: 3));
        Assert.Equal(["json"], _server.Asked);
        Assert.Equal(trouble == "" ? 0 : 1, _reports.Count(report => report.Contains($"silenced_exception | {trouble}")));
        Assert.Equal(isKept, new Prefs(new()).HasCountryCodeData());
        // What is kept holds without any server.
        Assert.Equal(code, Ask(""));
    }

    [Theory]
    [InlineData("")]
    [InlineData("http://example.com/json")]
    [InlineData("country")]
    public void Nobody_is_asked_without_a_safe_address(string address)
    {
        _host.App.Computer.Download = (_, _) => throw new InvalidOperationException("Somebody was asked.");
        Assert.Equal("FR", Ask(address));
        Assert.Empty(_reports);
    }
}

using System.Net.NetworkInformation;

namespace Roamly.Engine;

/// <summary>The real way out of the computer.</summary>
static class Network
{
    static readonly Lazy<HttpClient> Client = new(() => new());

    /// <summary>Through which kind of connection the internet can be reached, as far as the system knows.</summary>
    public static Internet Reach()
    {
        var open = NetworkInterface
            .GetAllNetworkInterfaces()
            .Where(way => way.OperationalStatus == OperationalStatus.Up || way.OperationalStatus == OperationalStatus.Unknown)
            .Where(way => way.NetworkInterfaceType is not (NetworkInterfaceType.Loopback or NetworkInterfaceType.Tunnel))
            .Where(way => way.GetIPProperties().GatewayAddresses.Count > 0)
            .ToList();
        if (open.Count == 0)
            return Internet.None;
        return open.All(way => way.NetworkInterfaceType is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2)
            ? Internet.Mobile
            : Internet.LocalNetwork;
    }

    public static Task<HttpResponseMessage> Send(HttpRequestMessage question, CancellationToken stop) =>
        Client.Value.SendAsync(question, HttpCompletionOption.ResponseHeadersRead, stop);

    public static Task<string> Download(string address, CancellationToken stop) => Client.Value.GetStringAsync(address, stop);
}

namespace Mirvane.PelloqSDK;

/// <summary>Reads files that the publisher's services need before the game has started its content system.</summary>
static class ShippedFile
{
    /// <summary>A missing or damaged file raises an error.</summary>
    public static byte[] Read(string key)
    {
        var content = App.Current.Content;
        if (content.Find(key) == null)
            content.Start().Wait();
        var file = content.Load<byte[]>(key);
        file.Wait();
        file.Release();
        return file.Succeeded ? file.Result! : throw file.Error!;
    }
}

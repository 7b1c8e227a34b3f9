namespace Code.Shop;

/// <summary>Several designs, of which the configuration chooses one by its name; an unknown name gives the first.</summary>
public sealed class FacadeFactorySettingsProvider<T>(params (string Version, T Settings)[] entries)
{
    public T GetSettings(ShopRemoteData? shop) =>
        entries.FirstOrDefault(entry => entry.Version == shop?.Design, entries[0]).Settings;
}

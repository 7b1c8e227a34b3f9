namespace Code.Services.Addressables;

public static class AddressablesServiceExtensions
{
    /// <summary>
    /// The version of the content: that of the first catalog. None if no catalog has one, which equals no other.
    /// </summary>
    public static UInt128? GetCombinedLocalHash(this IAddressablesService service) =>
        service.GetLocatorsLocalHashes() is { Count: > 0 } hashes
            ? hashes.OrderBy(catalog => catalog.Key, StringComparer.Ordinal).First().Value
            : null;
}

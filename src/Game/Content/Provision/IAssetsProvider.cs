namespace Code.Services.Addressables;

/// <summary>Gives views what they show, and downloads it first if need be.</summary>
public interface IAssetsProvider
{
    IProvisionOpHandle LoadAssetAsync<T>(IAssetLoadDescriptor<T> descriptor);

    IProvisionOpHandle InstantiateTemplateAsync(ITemplateInstantiationDescriptor descriptor);
}

/// <summary>Disposing it stops the provision and gives back what it gave.</summary>
public interface IProvisionOpHandle : IDisposable;

public static class AssetsProviderFluentExtensions
{
    public static IAssetLoadDescriptor<T> LoadAssetAsync<T>(this IAssetsProvider provider, object key) =>
        new AssetLoadDescriptor<T>(key, provider);

    public static ITemplateInstantiationDescriptor InstantiateTemplateAsync(this IAssetsProvider provider, object key) =>
        new TemplateInstantiationDescriptor(key, provider);
}

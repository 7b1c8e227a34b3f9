namespace Code.Difference;

/// <summary>Gives the pair of pictures that is played.</summary>
public interface IDifferenceLevelProvider
{
    string GetID();

    string GetUID();

    IDifferenceLevel GetLevel();
}

/// <summary>Brings the pictures into the scene. They are taken away when it ends.</summary>
public sealed class DifferenceCoreLoader(IAddressablesService content, DifferenceConfig config)
    : IAsyncInitializable,
        IDifferenceLevelProvider,
        ILevel,
        IDisposable
{
    DifferenceLevelDescriptor? _descriptor;
    IInstantiationOperation? _operation;
    IDifferenceLevel _level = null!;

    /// <summary>Those that take part.</summary>
    public int Total => _level.GetItems().Count(static item => item.Object.IsActive);

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        _descriptor = config.GetCurrent();
        _operation = content.InstantiateAsync(_descriptor.Level!, ct);
        await _operation.WaitForCompletionAsync(ct, progress);
        ct.ThrowIfCancellationRequested();
        _level = _operation.Result!.Get<DifferenceLevel>()!;
    }

    public void Dispose() => _operation?.Dispose();

    public string GetGameType() => DifferenceMode.Mode.Type;

    public string GetID() => _descriptor!.ID;

    public string GetUID() => _descriptor!.UID;

    public IDifferenceLevel GetLevel() => _level;

    /// <summary>There is nothing here that is hidden in a picture and taken out of it.</summary>
    ILevelFacade ILevel.GetInstance() => null!;

    List<IPickableItem> ILevel.GetHiddenItems() => [];

    List<IPickableItem?> ILevel.GetAllItem() => [];
}

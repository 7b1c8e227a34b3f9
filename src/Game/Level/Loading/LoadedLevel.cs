namespace Code.Logic;

/// <summary>The level of a scene: first its picture comes, then each mode chooses in its own way what hides there.</summary>
public abstract class LoadedLevel(LevelRequest request, LevelPicture picture) : IAsyncInitializable, ILevel
{
    protected LevelPicture Picture { get; } = picture;
    protected Level Instance { get; private set; } = null!;
    protected List<IPickableItem> Hidden { get; } = [];
    protected List<IPickableItem?> All { get; } = [];

    public int Later { get; set; }

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        Instance = await Picture.LoadAsync(ct);
        await HideItems(ct);
        progress?.Report(1);
    }

    public string GetGameType() => request.Mode.Type;

    public string GetID() => request.ID;

    public string GetUID() => request.Level.GetUID();

    public ILevelFacade GetInstance() => Instance;

    public List<IPickableItem> GetHiddenItems() => Hidden;

    public List<IPickableItem?> GetAllItem() => All;

    /// <summary>Fills the lists, and shows in the picture what is still to be found.</summary>
    protected abstract Task HideItems(CancellationToken ct);
}

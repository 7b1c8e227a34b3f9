namespace Code.UI.Passport;

/// <summary>
/// Offers all faces, or all frames. A tap on one is the player's choice at once, and shows everywhere.
/// </summary>
public abstract class ProfileGrid(
    SceneObject root,
    Template look,
    SpriteAssetReferenceWithID[] offered,
    IReadOnlyList<IProfileIcon> icons
) : ILateInitializable, IDisposable
{
    const int InRow = 5;

    const float Pitch = 178,
        Row = 186;

    readonly CancellationTokenSource _lifetime = new();
    readonly List<ProfileElement> _elements = [];

    public event Action<string>? ElementSelected;

    protected abstract string? Saved { get; }

    protected abstract string Default { get; }

    public void LateInitialize() => BuildAsync(_lifetime.Token).Forget();

    public void Dispose() => _lifetime.CancelAndDispose();

    protected abstract Task<Sprite> LoadAsync(string id, CancellationToken ct);

    protected abstract Task Show(IProfileIcon icon, string id);

    protected abstract void Save(string id);

    async Task BuildAsync(CancellationToken ct)
    {
        var entries = Array.FindAll(offered, entry => !entry.InProfileIgnore);
        var loads = entries.Select(entry => LoadAsync(entry.ID, ct)).ToArray();
        await Step.All(loads);
        for (int i = 0; i < entries.Length; i++)
        {
            var element = look.Create(root.Transform).Get<ProfileElement>()!;
            element.Configure(entries[i].ID, loads[i].Result);
            element.Rect.AnchoredPosition = PlaceOf(i, entries.Length);
            element.Selected += Select;
            _elements.Add(element);
        }
        string chosen = _elements.Exists(element => element.ID == Saved) ? Saved! : Default;
        Mark(chosen);
    }

    void Select(string id)
    {
        foreach (var icon in icons)
            Show(icon, id).Forget();
        Save(id);
        Mark(id);
        ElementSelected?.Invoke(id);
    }

    void Mark(string id)
    {
        foreach (var element in _elements)
            element.Show(element.ID == id);
    }

    /// <summary>Full rows from the top, and the rest in the middle of the last.</summary>
    static Vector2 PlaceOf(int i, int count)
    {
        int row = i / InRow,
            inRow = Math.Min(InRow, count - row * InRow);
        return new((i % InRow - (inRow - 1) / 2f) * Pitch, -row * Row);
    }
}

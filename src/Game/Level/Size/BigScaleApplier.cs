namespace Code.Logic;

/// <summary>Draws what is still hidden as large as the player wants it, also when they change their mind.</summary>
public sealed class BigScaleApplier(IReadOnlyBigScale bigScale, ILevel level, ILevelPack levelPack, PlaceRequest request)
    : ILateInitializable,
        IDisposable
{
    readonly LevelPackData _pack = levelPack.GetPack(request.Iter);
    readonly Dictionary<IPickableItem, Vector3> _originalScales = [];

    public void LateInitialize()
    {
        foreach (var item in level.GetHiddenItems())
            _originalScales[item] = item.Transform.LocalScale;
        Refresh(bigScale.IsActive);
        bigScale.OnStateChanged += Refresh;
    }

    public void Dispose() => bigScale.OnStateChanged -= Refresh;

    void Refresh(bool isActive)
    {
        float factor = isActive ? bigScale.Scale : _pack.Scale / 100f;
        // Those of later stages wait among all items.
        foreach (var item in level.GetAllItem())
            if (item != null && _originalScales.TryGetValue(item, out var scale))
                item.Transform.LocalScale = scale * factor;
    }
}

namespace Code.Core;

/// <summary>Tells a scene about a level of the journey.</summary>
public sealed class PlacedLevel(PlaceRequest request, CoreConfig order, ILocalization texts) : IGameConfig
{
    public string GetId() => request.Level.ID;

    public string GetName() => texts.GetLocalizedString(request.Level.DisplayedName) ?? request.Level.DisplayedName;

    public int GetLevelIter(string uid) => order.GetLevelIter(uid);
}

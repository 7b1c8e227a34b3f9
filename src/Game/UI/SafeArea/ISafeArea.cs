namespace Code.UI;

/// <summary>The part of the screen in which everything lies that is read or pressed.</summary>
public interface ISafeArea
{
    event Action? Change;

    Box Bounds { get; }

    void AppendRestrictedArea(object areaOwner, RestrictedArea area);

    /// <summary>Reserves this strip in place of all others of the owner.</summary>
    void SetRestrictedArea(object areaOwner, RestrictedArea area);

    void RemoveRestrictedArea(object areaOwner);
}

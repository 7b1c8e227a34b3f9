namespace Code.Services.RemoteLoaderService;

/// <summary>Knows which content belongs to one thing of a mode: a level, a group, a day.</summary>
/// <typeparam name="TKinds">Flags for the parts of such a thing; "All" is every one of them.</typeparam>
public interface IRemoteContentProvider<in TItem, in TKinds>
    where TItem : notnull
    where TKinds : struct, Enum
{
    /// <summary>The same object for the same thing and parts.</summary>
    Content GetContent(TItem item, TKinds kinds);
}

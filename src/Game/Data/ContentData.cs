namespace Code.Data;

/// <summary>The root of all content: the levels that there are.</summary>
public sealed class ContentData
{
    public List<LevelDescriptor> Levels = [];
}

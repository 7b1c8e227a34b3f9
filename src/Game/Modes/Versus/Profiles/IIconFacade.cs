namespace Code.Core.PvP;

/// <summary>Shows somebody: a face, its frame and a flag.</summary>
public interface IIconFacade
{
    void SetIcon(Sprite sprite);

    void SetFrame(Sprite sprite);

    void SetFlag(Sprite sprite);
}

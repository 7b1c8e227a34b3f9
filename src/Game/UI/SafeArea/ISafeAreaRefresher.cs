namespace Code.UI;

public interface ISafeAreaRefresher
{
    /// <summary>Looks at the screen anew.</summary>
    void RefreshBounds();
}

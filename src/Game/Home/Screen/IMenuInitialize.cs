namespace Code.Airplane;

/// <summary>Called once for each visit of the home screen, as soon as the curtain opens.</summary>
public interface IMenuInitialize
{
    void MenuInitialize();
}

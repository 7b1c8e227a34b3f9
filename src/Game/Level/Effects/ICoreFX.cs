namespace Code.Core;

/// <summary>Switches the answer to misses off and on; finds are always answered.</summary>
public interface ICoreFX
{
    void DisableMissClick();

    void EnableMissClick();
}

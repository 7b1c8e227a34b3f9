using Code.Airplane;

namespace Code.Difference;

/// <summary>Starts a level with differences from the home screen.</summary>
public interface IDifferenceLevelLoader
{
    void LoadLevel(DifferenceLevelDescriptor descriptor);
}

/// <inheritdoc cref="IDifferenceLevelLoader"/>
public sealed class DifferenceLevelLoader(ILevelLoader levels, DifferenceConfig config) : IDifferenceLevelLoader
{
    public void LoadLevel(DifferenceLevelDescriptor descriptor) =>
        levels.Play(new DifferenceRequest(descriptor) { Number = config.GetLevelIter(descriptor.UID) });
}

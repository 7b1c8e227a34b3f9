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
    bool _isStarting;

    /// <summary>One tap starts one level. Who gives up its download can start it again.</summary>
    public void LoadLevel(DifferenceLevelDescriptor descriptor)
    {
        if (_isStarting)
            return;
        _isStarting = true;
        levels.Play(
            new DifferenceRequest(descriptor) { Number = config.GetLevelIter(descriptor.UID) },
            null,
            () => _isStarting = false
        );
    }
}

using Code.Airplane;

namespace Code.Modes.Events;

/// <summary>Starts levels of events. One tap starts one level, and who gives up its download can start it again.</summary>
public sealed class EventStarter(ILevelLoader loader, CoreConfig order)
{
    bool _isStarting;

    public void Play(LevelDescriptor level, EventData season)
    {
        if (_isStarting)
            return;
        _isStarting = true;
        loader.Play(At(level, season), null, () => _isStarting = false);
    }

    /// <summary>It has no place on the journey, and is always played as it was made.</summary>
    PlaceRequest At(LevelDescriptor level, EventData season) =>
        new(EventsMode.Mode, level, int.MaxValue, season.Loop) { IsJourney = false, Number = order.GetLevelIter(level.UID) };
}

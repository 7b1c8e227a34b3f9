using static Code.Data.Path.Analytic;

namespace Code.Analytic;

/// <summary>Reports that a new player begins to learn the game, and that all lessons are over.</summary>
public sealed class OnboardingAnalytic
{
    public void Start() => AppHost.Analytics.CreateEvent(Event.OnboardingStart).Send();

    public void Complete() => AppHost.Analytics.CreateEvent(Event.OnboardingComplete).Send();
}

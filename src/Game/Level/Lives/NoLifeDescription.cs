using Code.Data;
using Code.Services.Localization;
using Mirvane.Foundation;

namespace Code.UI.Element;

/// <summary>Says how many lives a clip gives.</summary>
public sealed class NoLifeDescription : Component
{
    public Label Description = null!;

    public void Construct(ILocalization localization)
    {
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.AddLifeAtCore, out int lives);
        localization.Write(Description, "life_out_reward_description", lives);
    }
}

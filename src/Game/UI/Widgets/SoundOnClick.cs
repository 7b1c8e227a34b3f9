using Code.Services.Addressables;
using Code.Services.Audio;

namespace Code.UI.Element;

/// <summary>Lets a button be heard.</summary>
public sealed class SoundOnClick : Component
{
    public ContentReference Clip { get; set; } = new("sounds/click");

    public void Construct(ISound? sound) => Object.Get<Button>()!.Clicked += () => sound?.Play(Clip);
}

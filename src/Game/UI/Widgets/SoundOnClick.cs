namespace Code.UI.Element;

/// <summary>
/// Lets a button be heard. Its template connects the two before anybody else listens: what follows from a click may have a sound
/// of its own, which takes the place of this one.
/// </summary>
public sealed class SoundOnClick : Component
{
    ISound? _sound;

    public ContentReference Clip = new("sounds/click");

    public void PlaySound() => _sound?.Play(Clip);

    public void Construct(ISound? sound) => _sound = sound;
}

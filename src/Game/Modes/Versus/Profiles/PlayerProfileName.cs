namespace Code.Core.PvP;

/// <summary>How the player is called, also after a change.</summary>
public sealed class PlayerProfileName : Component
{
    IProfileNameView? _name;

    public Label Label = null!;

    public void Construct(IProfileNameView name)
    {
        _name = name;
        UpdateName(name.GetName());
        name.OnChangeName += UpdateName;
    }

    protected override void OnDestroyed() => _name?.OnChangeName -= UpdateName;

    void UpdateName(string name) => Label.Text = name;
}

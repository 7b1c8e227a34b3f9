namespace Code.UI.Passport;

/// <summary>How the player is called.</summary>
public interface IProfileNameView
{
    /// <summary>Raised with the new name.</summary>
    event Action<string>? OnChangeName;

    string GetName();
}

public interface IProfileNameEditor : IProfileNameView
{
    /// <summary>An empty name changes nothing.</summary>
    void SetName(string? name);
}

/// <inheritdoc cref="IProfileNameView"/>
public sealed class ProfileName(ILocalization localization, Prefs prefs) : IProfileNameEditor, IInitializable
{
    string _name = "";

    public event Action<string>? OnChangeName;

    public void Initialize()
    {
        _name = prefs.GetPlayerName();
        if (_name == "")
            _name = localization.GetLocalizedString(Path.Localization.DefaultProfileName) ?? "You";
    }

    public string GetName() => _name;

    public void SetName(string? name)
    {
        if (string.IsNullOrWhiteSpace(name))
            return;
        prefs.SetPlayerName(name);
        _name = name;
        OnChangeName?.Invoke(name);
    }
}

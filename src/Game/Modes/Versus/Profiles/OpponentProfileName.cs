using Code.Services.Localization;

namespace Code.Core.PvP;

/// <summary>How the rival is called.</summary>
public sealed class OpponentProfileName : Component
{
    public Label Label = null!;

    /// <summary>The id of a sentence with {0} in the place of the name, if there is one.</summary>
    public string Sentence = "";

    public void Construct(IPvPConfigReader match, ILocalization? texts)
    {
        string name = match.GetOpponentData().NickName;
        Label.Text = name;
        if (Sentence != "")
            texts?.Write(Label, Sentence, name);
    }
}

namespace Code.Core.PvP;

/// <summary>How the rival is called.</summary>
public sealed class OpponentProfileName : Component
{
    public Label Label = null!;

    /// <summary>
    /// The ids of a sentence with {0} in the place of the name, and of one about the computer, if there are any.
    /// </summary>
    public (string Rival, string Computer) Sentence;

    public void Construct(PvPCoreConfig match, ILocalization? texts)
    {
        string name = match.GetOpponentData().NickName;
        Label.Text = name;
        if (Sentence != default)
            texts?.Write(Label, match.WithAI ? Sentence.Computer : Sentence.Rival, name);
    }
}

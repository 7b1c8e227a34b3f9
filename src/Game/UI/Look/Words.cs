namespace Code.UI.Look;

/// <summary>
/// What a label says: the id of a text, which follows the player's language, or with <see cref="Plain"/> the words themselves
/// (names, numbers).
/// </summary>
public readonly record struct Words(string Text, bool IsId)
{
    public static implicit operator Words(string id) => new(id, IsId: id.Length > 0);

    public static Words Plain(string words) => new(words, IsId: false);
}

namespace Code.Airplane;

/// <summary>Counts what this player has found in a place of the journey, and what there is to find.</summary>
public sealed class FoundReader(ILevelPack packs, PlaceForms forms)
{
    public (int Found, int All) At(int iter) => forms.At(iter)[0].CountIn(packs.GetPack(iter));
}

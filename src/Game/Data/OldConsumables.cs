using System.Text.Json;

namespace Code.Data;

/// <summary>The stock as old releases have saved it: first bare counts, later with their sources.</summary>
sealed class OldConsumables
{
    public Dictionary<HintType, JsonElement> _hintsCount = [];

    public static Dictionary<HintType, Consumables.HintData> Read(string text)
    {
        var stock = new Dictionary<HintType, Consumables.HintData>();
        foreach (var (kind, saved) in SavedRecord.Read<OldConsumables>("consumables", text)?._hintsCount ?? [])
            if (saved.ValueKind == JsonValueKind.Object)
                stock[kind] = SavedRecord.Read<Consumables.HintData>("consumables", saved.GetRawText())!;
            else if (saved.ValueKind == JsonValueKind.Number && saved.TryGetInt32(out int count))
                stock[kind] = new() { Count = count };
            else
                SavedRecord.SetAside("consumables", text, $"'{kind}' is {saved.GetRawText()}.");
        return stock;
    }
}

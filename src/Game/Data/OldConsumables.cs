using System.Text.Json;
using Code.Core;

namespace Code.Data;

/// <summary>The stock as old releases have saved it: first bare counts, later with their sources.</summary>
static class OldConsumables
{
    public static Dictionary<HintType, Consumables.HintData> Read(string text)
    {
        var stock = Json.Read<Dictionary<string, JsonElement>>(text)!.GetValueOrDefault("_hintsCount");
        return Try<Dictionary<HintType, int>>(stock)
            ?.ToDictionary(kind => kind.Key, kind => new Consumables.HintData { Count = kind.Value })
            ?? Try<Dictionary<HintType, Consumables.HintData>>(stock)
            ?? throw new JsonException("Failed to migrate consumables data from version 0.");
    }

    static T? Try<T>(JsonElement stock)
        where T : class
    {
        try
        {
            return stock.ValueKind == JsonValueKind.Undefined ? null : Json.Read<T>(stock);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

using System.Text.Json;
using Code.Core;
using Code.Logic;

namespace Code.Data;

/// <inheritdoc cref="IConsumables"/>
public sealed class Consumables : IConsumables
{
    const int DataVersion = 1;

    readonly IPrefs _prefs;
    readonly Data _data;

    public Consumables(IPrefs prefs)
    {
        _prefs = prefs;
        _data = Load(prefs.GetConsumables());
    }

    public event Action<HintType, int, int>? OnHintCountChanged;

    /// <summary>The stock of one kind. The sources only tell where a taken one came from; they may add up to less.</summary>
    public sealed class HintData
    {
        public int Count,
            Free,
            Paid,
            Ad,
            Coin;
    }

    /// <summary>What is saved.</summary>
    public sealed class Data
    {
        public int Version;
        public Dictionary<HintType, HintData> Hints = [];
    }

    public int GetHintCount(HintType hintType) => _data.Hints.GetValueOrDefault(hintType)?.Count ?? 0;

    public void AddHints(HintType hintType, int count, HintPrice price)
    {
        if (count <= 0)
            return;
        if (!_data.Hints.TryGetValue(hintType, out var stock))
            _data.Hints[hintType] = stock = new();
        stock.Count += count;
        switch (price)
        {
            case HintPrice.Free:
                stock.Free += count;
                break;
            case HintPrice.Ad:
                stock.Ad += count;
                break;
            case HintPrice.Paid:
                stock.Paid += count;
                break;
            case HintPrice.Coins:
                stock.Coin += count;
                break;
        }
        OnHintCountChanged?.Invoke(hintType, stock.Count, stock.Count - count);
        Save();
    }

    public bool TryConsumeHint(HintType hintType, out HintPrice price) => TryConsumeHint(hintType, 1, out price);

    public bool TryConsumeHint(HintType hintType, int count, out HintPrice price)
    {
        price = HintPrice.None;
        if (!_data.Hints.TryGetValue(hintType, out var stock) || stock.Count < count)
            return false;
        stock.Count -= count;
        OnHintCountChanged?.Invoke(hintType, stock.Count, stock.Count + count);
        price = TakeSource(stock);
        Save();
        return true;
    }

    /// <summary>Gifts are used up first; a stock without known sources counts as earned with videos.</summary>
    static HintPrice TakeSource(HintData stock)
    {
        if (Take(ref stock.Free))
            return HintPrice.Free;
        if (Take(ref stock.Paid))
            return HintPrice.Paid;
        if (Take(ref stock.Ad))
            return HintPrice.Ad;
        return Take(ref stock.Coin) ? HintPrice.Coins : HintPrice.Ad;

        static bool Take(ref int source)
        {
            if (source < 1)
                return false;
            source--;
            return true;
        }
    }

    static Data Load(string text)
    {
        try
        {
            var data = Json.Read<Data>(text) ?? new();
            if (data.Version == 0 && text != "")
                data.Hints = OldConsumables.Read(text);
            data.Version = DataVersion;
            return data;
        }
        catch (JsonException error)
        {
            SavedRecord.SetAside("consumables", text, error);
            return new() { Version = DataVersion };
        }
    }

    void Save() => _prefs.SetConsumables(Json.Write(_data));
}

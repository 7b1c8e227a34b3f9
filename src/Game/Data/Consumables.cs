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
        int before = stock.Count;
        stock.Count = Sum(before, count);
        switch (price)
        {
            case HintPrice.Free:
                stock.Free = Sum(stock.Free, count);
                break;
            case HintPrice.Ad:
                stock.Ad = Sum(stock.Ad, count);
                break;
            case HintPrice.Paid:
                stock.Paid = Sum(stock.Paid, count);
                break;
            case HintPrice.Coins:
                stock.Coin = Sum(stock.Coin, count);
                break;
        }
        OnHintCountChanged?.Invoke(hintType, stock.Count, before);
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
        var data = SavedRecord.Read<Data>("consumables", text);
        if (data is { Version: 0, Hints.Count: 0 })
            data.Hints = OldConsumables.Read(text);
        data ??= new();
        data.Version = DataVersion;
        foreach (var stock in data.Hints.Values)
            (stock.Count, stock.Free, stock.Paid, stock.Ad, stock.Coin) = (
                Math.Max(0, stock.Count),
                Math.Max(0, stock.Free),
                Math.Max(0, stock.Paid),
                Math.Max(0, stock.Ad),
                Math.Max(0, stock.Coin)
            );
        return data;
    }

    /// <summary>Stops at the largest number. Whoever owns so much must not owe it in the end.</summary>
    static int Sum(int count, int more) => (int)Math.Min((long)count + more, int.MaxValue);

    void Save() => _prefs.SetConsumables(Json.Write(_data));
}

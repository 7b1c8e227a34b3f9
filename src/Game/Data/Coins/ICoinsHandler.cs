namespace Code.Core.Coins;

/// <summary>Gives and takes coins, by the place in the game where it happens.</summary>
public interface ICoinsHandler
{
    /// <summary>Gives what the place pays.</summary>
    void AddCoins(string place, HintPrice price);

    void AddCoins(int count, string place, HintPrice price);

    /// <summary>Takes what the place costs. False, and nothing taken, if the player has too few.</summary>
    bool SpendCoins(string place);

    int GetIncome(string id);

    int GetPrice(string id);
}

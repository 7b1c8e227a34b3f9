namespace Roamly.Game.Content.Files;

/// <summary>Somebody who may come as a rival.</summary>
/// <param name="Country">Its code in capitals.</param>
public sealed record OpponentRawData(string NickName, string Country);

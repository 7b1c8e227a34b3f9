using Roamly.Illustration.Interface;

namespace Roamly.Game.Content.Files;

/// <summary>Somebody who may come as a rival.</summary>
/// <param name="Country">Its code in capitals.</param>
/// <param name="Likeness">Whose face suits the name.</param>
public sealed record OpponentRawData(string NickName, string Country, Likeness Likeness = Likeness.Anybody);

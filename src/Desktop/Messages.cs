using Roamly.Engine;

/// <summary>What the program says when there is no game that could say it.</summary>
static class Messages
{
    static readonly Dictionary<string, LastWords> All = new()
    {
        ["en"] = new("Roamly is already open, but does not answer.", "Roamly cannot start. The reason:"),
        ["de"] = new("Roamly ist schon offen, antwortet aber nicht.", "Roamly kann nicht starten. Der Grund:"),
        ["fr"] = new("Roamly est déjà ouvert, mais ne répond pas.", "Roamly ne peut pas démarrer. La raison :"),
        ["es"] = new("Roamly ya está abierto, pero no responde.", "Roamly no puede abrirse. El motivo:"),
        ["it"] = new("Roamly è già aperto, ma non risponde.", "Roamly non può partire. Il motivo:"),
        ["pt"] = new("O Roamly já está aberto, mas não responde.", "O Roamly não consegue abrir. O motivo:"),
        ["ja"] = new("Roamlyはもう開いていますが、応答がありません。", "Roamlyを開けません。理由："),
        ["zh"] = new("Roamly 已经打开，但没有回应。", "Roamly 无法启动。原因："),
        ["ko"] = new("Roamly가 이미 열려 있지만 응답하지 않아요.", "Roamly를 열 수 없어요. 이유:"),
        ["uk"] = new("Roamly уже відкрито, але він не відповідає.", "Roamly не може запуститися. Причина:"),
        ["ru"] = new("Roamly уже открыт, но не отвечает.", "Roamly не может запуститься. Причина:"),
    };

    /// <param name="languages">Those of the player, the best first.</param>
    public static LastWords In(IReadOnlyList<string> languages) => All[languages.FirstOrDefault(All.ContainsKey, "en")];
}

using Roamly.Engine;

/// <summary>What the program says when there is no game that could say it.</summary>
static class Messages
{
    static readonly Dictionary<string, LastWords> All = new()
    {
        ["en"] = new(
            "Roamly is already open, but isn't answering.",
            "Roamly cannot start. The reason:",
            "Roamly needs something that this computer doesn't have. Install it, and off we go:"
        ),
        ["de"] = new(
            "Roamly ist schon offen, antwortet aber nicht.",
            "Roamly kann nicht starten. Der Grund:",
            "Roamly braucht etwas, das auf diesem Computer fehlt. Installiere es, und los geht's:"
        ),
        ["fr"] = new(
            "Roamly est déjà ouvert, mais ne répond pas.",
            "Roamly ne peut pas démarrer. La raison :",
            "Il manque quelque chose à Roamly sur cet ordinateur. Installe-le, et en route :"
        ),
        ["es"] = new(
            "Roamly ya está abierto, pero no responde.",
            "Roamly no puede abrirse. El motivo:",
            "A Roamly le falta algo en este ordenador. Instálalo y nos vamos:"
        ),
        ["it"] = new(
            "Roamly è già aperto, ma non risponde.",
            "Roamly non può partire. Il motivo:",
            "A Roamly manca qualcosa su questo computer. Installalo e si parte:"
        ),
        ["pt"] = new(
            "O Roamly já está aberto, mas não responde.",
            "O Roamly não consegue abrir. O motivo:",
            "Falta algo para o Roamly neste computador. Instale e vamos lá:"
        ),
        ["ja"] = new(
            "Roamlyはもう開いているけれど、返事がないよ。",
            "Roamlyを開けなかったよ。理由：",
            "Roamlyに必要なものが足りないよ。インストールしたら、さあ出発："
        ),
        ["zh"] = new("Roamly 已经打开，但没有回应。", "Roamly 无法启动。原因：", "这台电脑缺少 Roamly 需要的东西。装好就出发："),
        ["ko"] = new(
            "Roamly가 이미 열려 있지만 응답하지 않아요.",
            "Roamly를 열 수 없어요. 이유:",
            "이 컴퓨터에 Roamly가 쓰는 것이 빠져 있어요. 설치하면 바로 떠나요:"
        ),
        ["uk"] = new(
            "Roamly уже відкрито, але він не відповідає.",
            "Roamly не може запуститися. Причина:",
            "Roamly бракує чогось на цьому комп’ютері. Встанови, і рушаймо:"
        ),
        ["ru"] = new(
            "Roamly уже открыт, но не отвечает.",
            "Roamly не может запуститься. Причина:",
            "Roamly не хватает кое-чего на этом компьютере. Установи, и в путь:"
        ),
    };

    /// <param name="languages">Those of the player, the best first.</param>
    public static LastWords In(IReadOnlyList<string> languages) => All[languages.FirstOrDefault(All.ContainsKey, "en")];
}

namespace Code.UI.Windows;

/// <summary>What players hear of their saves. Each has the title's id, and the reason with "_why" behind it.</summary>
static class SaveDialogs
{
    static readonly Art.Drawing Suitcase = new Art.Thing("Suitcase");

    public static readonly Template FullDisk = new("windows/disk_full", static root => Ask(root, "ui_disk_full")),
        NoAccess = new("windows/not_saved", static root => Ask(root, "ui_not_saved")),
        FromCopy = new("windows/save_copy", static root => Tell(root, "ui_save_copy")),
        Lost = new("windows/save_lost", static root => Tell(root, "ui_save_lost")),
        OtherThings = new("windows/other_things", static root => Tell(root, "ui_other_things"));

    public static IEnumerable<Template> All => [FullDisk, NoAccess, FromCopy, Lost, OtherThings];

    static void Ask(SceneObject root, string title) => TroubleDialogs.Ask(root, Suitcase, title, "ui_search_on");

    static void Tell(SceneObject root, string title) => TroubleDialogs.Insist(root, Suitcase, title, "ui_ok");
}

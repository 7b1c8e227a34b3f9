namespace Roamly.Illustration;

/// <summary>Deals scenes like cards: each of them twice at most, and the second time far from the first.</summary>
static class Playbill
{
    const int Often = 2,
        Forgotten = 4;

    public static T? Next<T>(Stage stage, T[] scenes, Dice dice)
        where T : Delegate
    {
        int Times(T scene) => stage.Played.Count(played => played == scene);
        var fresh = scenes.Where(scene => Times(scene) == 0).ToArray();
        if (fresh.Length == 0)
            fresh = [.. scenes.Where(scene => Times(scene) < Often).OrderBy(stage.Played.IndexOf).Take(Forgotten)];
        if (fresh.Length == 0)
            return null;
        var next = dice.Pick(fresh);
        stage.Played.Add(next);
        return next;
    }
}

namespace Roamly.Illustration;

/// <summary>What a face tells.</summary>
public enum Mood
{
    Calm,
    Happy,
    Laughing,
    Glancing,
    Amazed,
    Cross,
    Sleepy,
    Proud,
    InLove,
    Winking,
    Wondering,
    Shouting,
    Cheeky,
}

/// <summary>Which moods suit what somebody does. Most people are calm: a crowd that grins is uncanny, and who is cross has a reason.</summary>
static class Moods
{
    static readonly Mood[] Everyday = Of("Calm Wondering Calm Calm Calm Happy Happy Glancing Sleepy Calm"),
        Merry = Of("Laughing Happy Shouting Happy Amazed Laughing Proud"),
        Chatting = Of("Calm Happy Laughing Glancing Shouting Winking Cross Amazed"),
        Looking = Of("Calm Glancing Happy Amazed Wondering"),
        Labouring = Of("Cross Calm Proud Cheeky Happy"),
        Performing = Of("Proud Happy Proud Calm Sleepy"),
        Enjoying = Of("Happy Calm Happy Laughing Calm"),
        Absorbed = Of("Calm Wondering Glancing Amazed Calm Happy"),
        Resting = Of("Sleepy Calm Happy Sleepy Calm"),
        Courting = Of("InLove Happy Calm Happy"),
        Spectating = Of("Amazed Laughing Happy Shouting Wondering Amazed Happy");

    static Mood[] Of(string names) => [.. names.Split(' ').Select(Enum.Parse<Mood>)];

    public static Mood For(Pose pose, float luck)
    {
        var suiting = pose.Act switch
        {
            Act.Cheer or Act.Dance or Act.Throw or Act.Wave or Act.Skate => Merry,
            Act.Talk => Chatting,
            Act.Point or Act.Watch or Act.LookUp or Act.Steer => Looking,
            Act.Push or Act.Pull or Act.Hammer or Act.Box or Act.Lift or Act.Climb or Act.Bend or Act.Row => Labouring,
            Act.Music or Act.Flute or Act.Tray or Act.OnHead or Act.Paint => Performing,
            Act.Eat or Act.SitEat => Enjoying,
            Act.Read or Act.SitRead or Act.Phone or Act.SitWork => Absorbed,
            Act.Sit or Act.Lounge or Act.Fish or Act.Lean => Resting,
            Act.Embrace or Act.Flowers => Courting,
            Act.Any when pose is { Near.Y: < -12, Far.Y: < -12 } => Merry,
            _ => Everyday,
        };
        return Pick(suiting, luck);
    }

    /// <summary>The mood of somebody who sees a story happen.</summary>
    public static Mood Before(float luck) => Pick(Spectating, luck);

    static Mood Pick(Mood[] moods, float luck) => moods[(int)(luck * moods.Length)];
}

using System.Numerics;

namespace Code.Core.PvP;

/// <summary>Whatever comes, goes or moves in the search, and when.</summary>
sealed class SearchStage
{
    /// <summary>Seconds until the faces stand still, nobody can go back any more, and the badges have landed.</summary>
    const float StopTime = .5f,
        FoundTime = 1.2f,
        PreparedTime = 1.6f,
        LandTime = 2.8f;

    /// <summary>Once found, the rival gets closer.</summary>
    const float FoundScale = 400 / 340f;

    public required SearchWindowFacade Search { get; init; }

    /// <summary>The halves of the field. The upper one has the light around the rival.</summary>
    public RectTransform Upper = null!,
        Lower = null!;

    public SceneObject Light = null!;

    /// <summary>The faces that roll past.</summary>
    public SceneObject Rolling = null!;

    /// <summary>All that belongs to the badges until they fly.</summary>
    public CanvasGroup Words = null!;

    /// <summary>What is only there until somebody is found.</summary>
    public CanvasGroup Waiting = null!;

    public CanvasGroup Cancel = null!;

    /// <summary>The plate of somebody unknown.</summary>
    public SceneObject Stranger = null!;

    /// <summary>What is known of the rival.</summary>
    public RectTransform Plate = null!,
        Wins = null!;

    public Transform[] Stars = null!;

    SceneObject Magnifier => Search.Magnifier.Object;

    CanvasGroup Opponent => Search.Opponent.CanvasGroup;

    public void Compose(StateMachine machine, OpponentWindowFacade faces)
    {
        machine.Add("search", Searching()).On("Find", "find").On("FindShort", "prepare");
        machine.Add("find", Finding(faces)).Then("wait");
        machine.Add("prepare", Preparing()).Then("wait");
        machine.Add("wait").On("Load", "load");
        machine.Add("load", Landing());
    }

    Clip Searching()
    {
        var clip = new Clip()
            .Fade(Opponent, (0, 0))
            .Show(Light, (0, false))
            .Show(Plate.Object, (0, false))
            .Show(Wins.Object, (0, false));
        foreach (var star in Stars)
            clip.Scale(star, (0, 0));
        return clip;
    }

    Clip Finding(OpponentWindowFacade faces)
    {
        var clip = new Clip()
            .Value(arrival => faces.Arrival = arrival, (0, 0), (StopTime, 1, Ease.Back))
            .Fade(Waiting, (0, 1), (.15f, 0))
            .Show(Magnifier, (0, false))
            .Call(.1f, Search.FindOpponent)
            .Show(Rolling, (0, true), (StopTime, false))
            .Show(Stranger, (0, true), (StopTime, false))
            .Show(Light, (0, false), (StopTime, true))
            .Fade(Opponent, (0, 1))
            .Call(StopTime + .05f, Search.ShineAnimation);
        Come(clip, Search.Opponent.Rect, StopTime, new(-10, -20), 1, FoundScale);
        Come(clip, Plate, StopTime, new(-10, -52), .6f, 1.12f);
        Come(clip, Wins, StopTime + .12f, default, .5f, 1);
        for (int i = 0; i < Stars.Length; i++)
            clip.Scale(Stars[i], (StopTime + .1f + i * .05f, 0), (StopTime + .35f + i * .05f, 1, Ease.Back));
        return Load(clip, FoundTime);
    }

    /// <summary>The computer need not be searched.</summary>
    Clip Preparing() =>
        Load(
            new Clip().Fade(Opponent, (0, 1)).Show(Rolling, (0, false)).Show(Stranger, (0, false)).Show(Plate.Object, (0, true)),
            PreparedTime
        );

    /// <summary>When loading begins, the button has left.</summary>
    Clip Load(Clip clip, float at) =>
        clip.Fade(Cancel, (at - .2f, 1), (at, 0))
            .Steps<bool>(takes => Cancel.TakesHits = takes, (0, true), (at, false))
            .Call(at, Search.StartLoad);

    /// <summary>The field parts and uncovers the picture. The badges are left, and fly.</summary>
    Clip Landing() =>
        new Clip()
            .Call(0, Search.IconAnimate)
            .Show(Magnifier, (0, false))
            .Fade(Words, (0, 1), (.25f, 0))
            .Fade(Search.Pattern, (0, 1), (.25f, 0))
            .Move(Upper, (.2f, default(Vector2)), (1.1f, new(0, Screen.Height), Ease.In))
            .Move(Lower, (.2f, default(Vector2)), (1.1f, new(0, -Screen.Height), Ease.In))
            .Call(LandTime, Search.Complete);

    /// <summary>Lets something pop up, and come closer.</summary>
    static void Come(Clip clip, RectTransform thing, float at, Vector2 way, float from, float to)
    {
        var place = thing.AnchoredPosition;
        clip.Show(thing.Object, (0, false), (at, true))
            .Move(thing, (at, place), (at + .25f, place + way, Ease.Back))
            .Scale(thing, (at, from), (at + .25f, to, Ease.Back));
    }
}

namespace Code.Core.PvP;

/// <summary>A column of faces that rolls past behind a frame, until it stops on that of the rival.</summary>
public sealed class OpponentWindowFacade : Component
{
    /// <summary>So many faces come round again.</summary>
    public const int Faces = 9;

    float _from,
        _to;

    /// <summary>From top to bottom. Behind the last face the first ones come again.</summary>
    public Image[] Opponents = null!;

    public RectTransform IconPlane = null!;

    /// <summary>On whom it stops.</summary>
    public Image Rival = null!;

    /// <summary>How many faces have gone past.</summary>
    public float Rolled
    {
        get;
        set
        {
            field = value;
            IconPlane.AnchoredPosition = new(0, value * IconPlane.Height / Opponents.Length);
        }
    }

    /// <summary>0 while it rolls. On the way to 1 it comes to rest on the face after the next one: the rival's.</summary>
    public float Arrival
    {
        set
        {
            if (value == 0)
                Choose();
            Rolled = float.Lerp(_from, _to, value);
        }
    }

    void Choose()
    {
        Object.Get<ClipPlayer>()?.Stop();
        _from = Rolled;
        _to = MathF.Floor(_from) + 2;
        Opponents[(int)_to].Sprite = Rival.Sprite;
    }
}

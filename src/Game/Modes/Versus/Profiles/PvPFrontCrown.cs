namespace Code.Core.PvP;

/// <summary>Lets light run over a crown, again and again.</summary>
public sealed class PvPFrontCrown : Component
{
    /// <summary>The pixels of the picture for what is drawn, without the room around it.</summary>
    const float Pixels = 210;

    const float FromLocation = -.25f,
        ToLocation = 1.25f;

    static readonly ContentReference Picture = new("duel/crown");

    IAssetLoadOperation<Sprite>? _picture;

    public Image Image = null!;

    /// <summary>Seconds of a pass.</summary>
    public float Duration = 2.4f;

    /// <summary>Light runs over pictures only, so one takes the place of the drawing.</summary>
    public void Construct(IAddressablesService content)
    {
        _picture = content.LoadAssetAsync<Sprite>(Picture, default);
        _picture.OnComplete += loaded =>
        {
            if (loaded.Result is not { } crown)
                return;
            (Image.Art, Image.Sprite) = (null, crown);
            Image.Rect.Size *= crown.Part.Size / Pixels;
        };
    }

    protected override void OnFirstFrame()
    {
        var material = Image.Material = new();
        material.EffectTo(Effect.Shine, ToLocation, Duration).From(FromLocation).With(Ease.Linear).Repeat(Loop.Restart).Of(this);
    }

    protected override void OnDestroyed() => _picture?.Dispose();
}

using System.Numerics;

namespace Code.Core.PvP;

/// <summary>
/// Moves what moves all the time while a rival is searched. These are clips and no tweens, since all tweens end when the match
/// takes the place of the home screen.
/// </summary>
public sealed class SearchWindowAnimator(
    SearchWindowFacade facade,
    OpponentWindowFacade faces,
    IAddressablesService content,
    SearchWindowAnimator.Settings settings
) : IInitializable, IDisposable
{
    /// <summary>Light beyond both corners of a picture.</summary>
    const float ShineFrom = -.5f,
        ShineTo = 2;

    /// <summary>What fills the whole window moves so slowly that a few pictures a second are enough.</summary>
    const int PatternPictures = 15;

    static readonly int Shine = Effect.Named("_ShineLocation");

    readonly Material _pattern = new() { Repeats = true },
        _frame = new();
    IAssetLoadOperation<Sprite>? _picture;

    public void Initialize()
    {
        _picture = content.LoadAssetAsync<Sprite>(settings.Pattern, default);
        _picture.OnComplete += picture => facade.Pattern.Sprite = picture.Result;
        (facade.Pattern.Material, facade.Frame.Material) = (_pattern, _frame);
        var slowly = Ease.Steps((int)(settings.PatternDuration * PatternPictures));
        Loop(facade.Pattern, settings.PatternDuration, share => _pattern.Offset = new(share), slowly);
        const int all = OpponentWindowFacade.Faces;
        Loop(faces, settings.IconDuration * all, share => faces.Rolled = share * all);
        var middle = facade.Magnifier.AnchoredPosition;
        Loop(facade.Magnifier, settings.MagnifierDuration, share => facade.Magnifier.AnchoredPosition = middle + Around(share));
        facade.OnShine += ShineAnimation;
    }

    public void Dispose()
    {
        facade.OnShine -= ShineAnimation;
        _picture?.Dispose();
    }

    static void Loop(Component on, float seconds, Action<float> set, Ease? ease = null) =>
        on.Object.Add<ClipPlayer>(player =>
        {
            player.Clip = new Clip { Loops = true }.Value(set, (0, 0), (seconds, 1, ease ?? Ease.Linear));
            player.PlaysAtOnce = true;
        });

    Vector2 Around(float share)
    {
        var (sin, cos) = MathF.SinCos(-share * MathF.Tau);
        float most = settings.MagnifierScale,
            squash = float.Lerp(1 / most, most, (1 + MathF.Sin(share * 2 * MathF.Tau)) / 2);
        facade.Magnifier.LocalScale = new(squash, 1 / squash, 1);
        return settings.MagnifierRadius * new Vector2(cos, sin);
    }

    void ShineAnimation() => _frame.EffectTo(Shine, ShineTo, settings.ShineDuration).From(ShineFrom).With(Ease.Soft);

    public sealed class Settings
    {
        public ContentReference Pattern = new("duel/pattern");

        /// <summary>Seconds in which light runs over the frame, in which the pattern comes round, and for each face.</summary>
        public float ShineDuration = .7f,
            PatternDuration = 14,
            IconDuration = .17f;

        /// <summary>Seconds of a circle, its radius, and how far the glass is squashed on its way.</summary>
        public float MagnifierDuration = 1.9f,
            MagnifierRadius = 44,
            MagnifierScale = 1.05f;
    }
}

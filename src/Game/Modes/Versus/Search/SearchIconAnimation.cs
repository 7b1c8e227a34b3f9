using System.Numerics;

namespace Code.Core.PvP;

/// <summary>
/// Lets the badges of both sides fly from the search to their places over the match. With the rival's landing the race begins.
/// A match that follows on no search begins as soon as it can be seen.
/// </summary>
public sealed class SearchIconAnimation(
    PvPGameIconFacade player,
    PvPGameIconFacade opponent,
    EnvironmentData cameras,
    VersusRequest request,
    SearchIconAnimation.Settings settings
) : IPvPGameStart, IInitializable, IPostPlay, IDisposable
{
    readonly SearchWindowFacade? _search = request.Search;

    public event Action? GameStart;

    public void Initialize()
    {
        if (_search == null)
            return;
        _search.OnIconAnimate += Fly;
        Show(player, 0);
        Show(opponent, 0);
    }

    public void PostPlay()
    {
        if (_search == null)
            GameStart?.Invoke();
    }

    public void Dispose()
    {
        Tween.KillAll(this);
        if (_search == null)
            return;
        _search.OnIconAnimate -= Fly;
        // A window whose last clip was cut short would stay for ever.
        if (_search.Exists())
            _search.Complete();
    }

    static void Show(PvPGameIconFacade badge, float alpha)
    {
        badge.CanvasGroup.Alpha = alpha;
        badge.Name?.Colour = badge.Name.Colour.Fade(alpha);
    }

    void Fly()
    {
        Fly(_search!.Player, player, settings.PlayerDelay, settings.PlayerDuration, settings.PlayerScale);
        Fly(_search.Opponent, opponent, settings.OpponentDelay, settings.OpponentDuration, settings.OpponentScale)
            .Call(settings.OpponentDelay + settings.OpponentDuration, Begin);
    }

    void Begin()
    {
        _search!.Group.TakesHits = false;
        GameStart?.Invoke();
    }

    Sequence Fly(PvPGameIconFacade from, PvPGameIconFacade to, float delay, float duration, float peak)
    {
        Vector3 start = from.Transform.Position;
        float size = from.Transform.LocalScale.X;
        var flight = new Sequence().Of(this);
        flight.Insert(delay, Tween.Value(0, 1, duration, Move).With(Ease.Soft));
        var camera = cameras.GameplayCamera.Transform;
        flight.Insert(delay + duration, camera.Shake(settings.LevelSnakeDuration, settings.LevelSnakeStrength));
        flight.Insert(delay + duration, Tween.Value(0, 1, settings.FadeDuration, alpha => Show(to, alpha)));
        return flight;

        // The window may get another shape on the way.
        void Move(float share)
        {
            if (!from.Exists())
                return;
            var (place, scale) = PlaceOf(to, from);
            from.Transform.Position = Vector3.Lerp(start, place, share);
            float bulge = 1 + (peak - 1) * MathF.Sin(share * MathF.PI);
            from.Transform.LocalScale = new(float.Lerp(size, scale, share) * bulge);
        }
    }

    /// <summary>Where a badge lies on the screen, and how much the other one must be scaled to cover it.</summary>
    (Vector3 Place, float Scale) PlaceOf(PvPGameIconFacade badge, PvPGameIconFacade other)
    {
        var area = badge.Rect.Area;
        Vector3 low = OnScreen(area.Min),
            high = OnScreen(area.Max);
        return ((low + high) / 2, (high.X - low.X) / other.Rect.Width);

        Vector3 OnScreen(Vector2 corner) =>
            cameras.UICamera.WorldToScreen(badge.Transform.PointToWorld(new(corner, 0))) with
            {
                Z = 0,
            };
    }

    public sealed class Settings
    {
        /// <summary>Seconds before a badge takes off, how long it flies, and how large it gets on the way.</summary>
        public float PlayerDelay = 1.2f,
            PlayerScale = 1.2f,
            PlayerDuration = 1,
            OpponentDelay = 1.2f,
            OpponentScale = 1.2f,
            OpponentDuration = 1;

        /// <summary>Seconds in which the badge of the match appears below the one that has landed.</summary>
        public float FadeDuration = .5f;

        /// <summary>Seconds and strength of the jolt that the landing gives the picture.</summary>
        public float LevelSnakeDuration = .1f,
            LevelSnakeStrength = .15f;
    }
}

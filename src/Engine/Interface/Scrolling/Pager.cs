using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// Makes a scroll rectangle come to rest on pages that lie side by side. The first one stands at the left edge of the viewport,
/// the others follow at equal distances.
/// </summary>
public sealed class Pager : Component, IDrag, IWheel
{
    int _current;
    float _wheel;
    bool _isMoving,
        _isHeld;

    /// <summary>Raised with the new page as soon as it is chosen.</summary>
    public event Action<int>? PageChanged;

    /// <summary>Raised by <see cref="GoTo"/>, before the content moves there.</summary>
    public event Action<int>? WentToPage;

    /// <summary>Raised when the content has jumped to a page without a transition.</summary>
    public event Action<int>? ForcedToPage;

    public ScrollRect Scroll { get; set; } = null!;

    /// <summary>From one page to the next.</summary>
    public float PageWidth { get; set; } = 1080;

    /// <summary>How fast it comes to a new page: shares of the way in a second. 12 takes about a third of a second.</summary>
    public float TransitionSpeed { get; set; } = 12;

    /// <summary>Units that a swipe must be long at least.</summary>
    public float SwipeDeltaThreshold { get; set; } = 5;

    /// <summary>Units from which a fast swipe turns the page; a slow one must move it by half its width.</summary>
    public int FastSwipeThreshold { get; set; } = 40;

    /// <summary>Units a second from which a swipe is fast.</summary>
    public int SwipeVelocityThreshold { get; set; } = 300;

    /// <summary>What stands for pages, also for those that have no content at the moment.</summary>
    public List<SceneObject> ChildObjects { get; } = [];

    /// <summary>Where it begins, and where <see cref="MoveToStartingPage"/> leads.</summary>
    public int StartingPage { get; set; }

    public int PageCount { get; private set; } = 1;

    public int CurrentPage => _current;

    /// <summary>Looks again how many pages there are.</summary>
    public void CountPages() =>
        PageCount = Math.Max(Math.Max(1, ChildObjects.Count), (int)MathF.Round(Scroll.Content.Width / PageWidth));

    /// <summary>Jumps to the starting page. Listeners hear of it inside the call, even if it is the current one.</summary>
    public void MoveToStartingPage()
    {
        CountPages();
        _current = Math.Clamp(StartingPage, 0, PageCount - 1);
        _isMoving = false;
        Show(PlaceOf(_current));
        ForcedToPage?.Invoke(_current);
        PageChanged?.Invoke(_current);
    }

    public void GoTo(int page)
    {
        CountPages();
        page = Math.Clamp(page, 0, PageCount - 1);
        WentToPage?.Invoke(page);
        Choose(page);
    }

    public void Next() => Turn(1);

    public void Previous() => Turn(-1);

    public void RemovePageListeners() => PageChanged = null;

    public bool WantsDrag(Vector2 direction) => Scroll.WantsDrag(direction);

    public void OnBeginDrag(PointerData pointer) => (_isHeld, _isMoving) = (true, false);

    public void OnDrag(PointerData pointer) { }

    public void OnEndDrag(PointerData pointer)
    {
        _isHeld = false;
        CountPages();
        float way = Place - PlaceOf(_current),
            speed = -Scroll.Velocity.X;
        bool isFast = MathF.Abs(speed) >= SwipeVelocityThreshold && MathF.Abs(way) >= FastSwipeThreshold && speed * way > 0;
        int page =
            MathF.Abs(way) < SwipeDeltaThreshold ? _current
            : isFast ? _current + MathF.Sign(way) * Math.Max(1, (int)MathF.Round(MathF.Abs(way) / PageWidth))
            : (int)MathF.Round(Place / PageWidth);
        Choose(Math.Clamp(page, 0, PageCount - 1));
    }

    /// <summary>One notch turns one page; touchpads send small shares of it.</summary>
    public void OnWheel(PointerData pointer)
    {
        _wheel += pointer.Wheel.X - pointer.Wheel.Y;
        int pages = (int)_wheel;
        _wheel -= pages;
        if (pages != 0)
            Turn(Math.Sign(pages));
    }

    protected internal override void OnCreated() => Scroll.HasInertia = Scroll.FollowsWheel = false;

    protected internal override void OnFirstFrame()
    {
        CountPages();
        if (_current == 0 && StartingPage != 0)
            MoveToStartingPage();
    }

    protected internal override void OnUpdate()
    {
        if (!_isMoving || _isHeld)
            return;
        float target = PlaceOf(_current),
            left = (target - Place) * MathF.Exp(-TransitionSpeed * App.Current.Clock.RealDelta);
        _isMoving = MathF.Abs(left) > .5f;
        Show(_isMoving ? target - left : target);
    }

    /// <summary>How far the content has been moved to the left.</summary>
    float Place => Scroll.HorizontalPosition * Scroll.Hidden.X;

    float PlaceOf(int page) => page * PageWidth;

    void Show(float place)
    {
        float hidden = Scroll.Hidden.X;
        if (hidden > 0)
            Scroll.HorizontalPosition = place / hidden;
    }

    void Turn(int pages)
    {
        CountPages();
        Choose(Math.Clamp(_current + pages, 0, PageCount - 1));
    }

    void Choose(int page)
    {
        bool isNew = page != _current;
        _current = page;
        _isMoving = true;
        if (isNew)
            PageChanged?.Invoke(page);
    }
}

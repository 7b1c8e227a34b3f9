using System.Numerics;

namespace Roamly.Engine;

/// <summary>Tells the parts of the interface what pointers and keys do to them.</summary>
public sealed class InterfaceEvents : IInputCover
{
    /// <summary>Moved so far, in inches, a press means a drag.</summary>
    const float DragFrom = .1f;

    readonly App _app;
    readonly List<Graphic> _hits = [];
    readonly List<SceneObject> _over = [];
    readonly PointerData[] _pointers;

    internal InterfaceEvents(App app)
    {
        _app = app;
        _pointers = [.. app.Input.Pointers.Select(static pointer => new PointerData(pointer.Id))];
        HitTest = new(app.Renderer);
        app.Input.Cover = this;
    }

    public HitTest HitTest { get; }

    /// <summary>What was pressed last; the Enter key presses it again, unless something has come in front of it.</summary>
    public SceneObject? Selected { get; set; }

    /// <summary>Set when something may have moved under the pointers.</summary>
    internal bool IsStale { get; set; } = true;

    public bool Covers(Vector2 point)
    {
        HitTest.Cast(point, _hits);
        return _hits.Count > 0;
    }

    /// <summary>Whether a pointer on its middle would meet it: nothing lies in front of it.</summary>
    public bool CanReach(SceneObject thing)
    {
        var middle = thing.Transform.PointToWorld(new(thing.Rect.Area.Centre, 0));
        var point = thing.GetAbove<Canvas>()?.Root is { Mode: not CanvasMode.Overlay } canvas
            ? (canvas.Camera ?? _app.Renderer.MainCamera)!.WorldToScreen(middle)
            : middle;
        HitTest.Cast(new(point.X, point.Y), _hits);
        for (var at = _hits.Count > 0 ? _hits[0].Transform : null; at != null; at = at.Parent)
            if (at.Object == thing)
                return true;
        return false;
    }

    internal void Update()
    {
        foreach (var happened in _app.Input.PointerEvents)
            Handle(_pointers[happened.Pointer], happened);
        if (IsStale)
            foreach (var pointer in _pointers)
                if (pointer.Over.Count > 0 || pointer.Id == Pointer.Mouse)
                    Hover(pointer);
        IsStale = false;
        foreach (var report in _app.RawInput.Events)
            if (
                report is { Kind: RawKind.KeyPressed, Key: Key.Enter, IsRepeated: false }
                && !_app.RawInput.WantsText
                && Selected.Exists()
                && CanReach(Selected)
            )
                Tell<ISubmit>(Selected, _pointers[Pointer.Mouse], static (handler, _) => handler.OnSubmit());
    }

    void Handle(PointerData pointer, PointerEvent happened)
    {
        pointer.Position = happened.Point;
        Hover(pointer);
        switch (happened.Change)
        {
            case PointerChange.Pressed:
                Press(pointer);
                break;
            case PointerChange.Moved:
                Move(pointer);
                break;
            case PointerChange.Released:
                Release(pointer, clicks: true);
                break;
            case PointerChange.Cancelled:
                Release(pointer, clicks: false);
                break;
            case PointerChange.Scrolled:
                pointer.Wheel = happened.Steps;
                Tell<IWheel>(Target<IWheel>(pointer), pointer, static (handler, pointer) => handler.OnWheel(pointer));
                break;
        }
    }

    void Press(PointerData pointer)
    {
        pointer.PressedAt = pointer.Position;
        // A tap can be over within one frame. The window that it opens in the game has not been seen yet, and does not get it too.
        if (pointer.Over.Count > 0 && pointer.Over[0].Born == Time.Frame)
            return;
        pointer.Pressed = Target<IPointerDown>(pointer) ?? Target<IPointerClick>(pointer);
        pointer.PressedOn = pointer.Over.FirstOrDefault();
        Selected = Target<ISubmit>(pointer);
        Tell<IPointerDown>(pointer.Pressed, pointer, static (handler, pointer) => handler.OnPointerDown(pointer));
    }

    void Move(PointerData pointer)
    {
        if (!pointer.IsDragging)
        {
            var way = pointer.Position - pointer.PressedAt;
            float least = DragFrom * _app.Screen.Dpi;
            if (!pointer.PressedOn.Exists() || way.Length() < least)
                return;
            pointer.Dragged = ToDrag(pointer.PressedOn, way);
            if (pointer.Dragged == null)
                return;
            // What lies on a thing that is dragged lets go: a list that is pulled by one of its buttons does not press it.
            if (pointer.Pressed != pointer.Dragged)
                LetGo(pointer);
            pointer.IsDragging = true;
            pointer.DraggedFrom = pointer.PressedAt + Vector2.Normalize(way) * least;
            Tell<IDrag>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnBeginDrag(pointer));
        }
        Tell<IDrag>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnDrag(pointer));
    }

    void Release(PointerData pointer, bool clicks)
    {
        var pressed = pointer.Pressed;
        LetGo(pointer);
        if (clicks && pressed.Exists() && Target<IPointerClick>(pointer) == pressed)
            Tell<IPointerClick>(pressed, pointer, static (handler, pointer) => handler.OnPointerClick(pointer));
        if (pointer.IsDragging)
            Tell<IDrag>(pointer.Dragged, pointer, static (handler, pointer) => handler.OnEndDrag(pointer));
        pointer.IsDragging = false;
        pointer.PressedOn = pointer.Dragged = null;
        if (pointer.Id != Pointer.Mouse)
            Hover(pointer, isGone: true);
    }

    void LetGo(PointerData pointer)
    {
        var pressed = pointer.Pressed;
        pointer.Pressed = null;
        Tell<IPointerUp>(pressed, pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
    }

    /// <summary>Finds what the pointer is over, and tells what it has left and entered.</summary>
    void Hover(PointerData pointer, bool isGone = false)
    {
        _over.Clear();
        if (!isGone)
        {
            HitTest.Cast(pointer.Position, _hits);
            for (var at = _hits.Count > 0 ? _hits[0].Transform : null; at != null; at = at.Parent)
                _over.Add(at.Object);
        }
        if (SameAs(pointer.Over))
            return;
        SceneObject[] before = [.. pointer.Over],
            now = [.. _over];
        pointer.Over.Clear();
        pointer.Over.AddRange(now);
        foreach (var left in before.Except(now))
            Tell<IPointerExit>(left, pointer, static (handler, pointer) => handler.OnPointerExit(pointer));
        foreach (var entered in now.Except(before))
            Tell<IPointerEnter>(entered, pointer, static (handler, pointer) => handler.OnPointerEnter(pointer));
    }

    bool SameAs(List<SceneObject> before)
    {
        if (before.Count != _over.Count)
            return false;
        for (int i = 0; i < before.Count; i++)
            if (before[i] != _over[i])
                return false;
        return true;
    }

    static SceneObject? ToDrag(SceneObject pressed, Vector2 way)
    {
        for (Transform? at = pressed.Transform; at != null; at = at.Parent)
            if (at.Object.Get<IDrag>() is { } handler and Component { IsLive: true } && handler.WantsDrag(way))
                return at.Object;
        return null;
    }

    /// <summary>The first object under the pointer that listens to this event.</summary>
    static SceneObject? Target<T>(PointerData pointer)
        where T : class
    {
        foreach (var thing in pointer.Over)
            if (thing.Exists() && thing.Get<T>() is Component { IsLive: true })
                return thing;
        return null;
    }

    /// <summary>Calls all components of an object that listen. An error in one of them is reported and hurts no other.</summary>
    static void Tell<T>(SceneObject? thing, PointerData pointer, Action<T, PointerData> call)
        where T : class
    {
        if (!thing.Exists())
            return;
        for (int i = 0; i < thing.Components.Count; i++)
            try
            {
                if (thing.Components[i] is { IsLive: true } and T handler)
                    call(handler, pointer);
            }
            catch (Exception error)
            {
                Log.Unhandled(error);
            }
    }
}

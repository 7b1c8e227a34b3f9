using System.Numerics;

namespace Roamly.Engine.Tests;

/// <summary>
/// A list, 200 to 600 wide and high, with a button in its middle, and a small lid above the button's left half.
/// </summary>
public sealed class PointerEventTests : IDisposable
{
    static readonly Vector2 OnButton = new(420, 400),
        OnList = new(250, 400),
        Outside = new(900, 900);

    readonly HeadlessHost _host = new();
    readonly List<string> _heard = [];
    readonly SceneObject _list,
        _button,
        _lid;

    public PointerEventTests()
    {
        var canvas = new SceneObject("canvas", rectangle: true);
        canvas.Add<Canvas>();
        _list = Box("list", canvas, new(400, 400), 400);
        _list.Add<DragSpy>(spy => spy.Heard = _heard);
        _button = Box("button", _list, new(0, 0), 100);
        _button.Add<Spy>(spy => spy.Heard = _heard);
        _lid = Box("lid", canvas, new(370, 400), 40);
        _lid.IsActive = false;
        _host.Run();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_tap_comes_up_before_it_clicks()
    {
        _host.Tap(OnButton);
        Assert.Equal(["enter", "down", "up", "click"], _heard);
    }

    /// <summary>A touchpad reports both halves of a tap at once, and the game hears of them first.</summary>
    [Fact]
    public void What_a_quick_tap_opens_is_not_tapped_by_it()
    {
        SceneObject? window = null;
        App.Current.Input.BeforeUpdate += () =>
        {
            if (App.Current.RawInput.Events.Count > 0 && window == null)
                (window = Box("window", _list.Transform.Parent!.Object, new(400, 400), 600)).Add<Spy>(spy => spy.Heard = _heard);
        };
        _host.Press(Outside - new Vector2(300, 300));
        _host.Release(Outside - new Vector2(300, 300));
        _host.Run();
        Assert.DoesNotContain("click", _heard);
        _host.Press(OnButton);
        _host.Release(OnButton);
        _host.Run();
        Assert.Contains("click", _heard);
    }

    [Fact]
    public void Released_elsewhere_it_does_not_click()
    {
        _host.Press(OnButton);
        _host.Move(OnButton + new Vector2(5, 0));
        _button.IsActive = false;
        _host.Run();
        _host.Release(OnButton);
        _host.Run();
        Assert.DoesNotContain("click", _heard);
    }

    [Fact]
    public void A_list_that_is_pulled_by_its_button_moves_and_the_button_lets_go()
    {
        _host.Drag(OnButton, OnButton + new Vector2(20, 100));
        Assert.Equal(["enter", "down", "up", "begin", "drag"], _heard[..5]);
        Assert.Equal("end", _heard[^1]);
        Assert.DoesNotContain("click", _heard);
    }

    [Fact]
    public void A_hand_that_trembles_still_clicks()
    {
        _host.Press(OnButton);
        _host.Move(OnButton + new Vector2(3, 3));
        _host.Run();
        _host.Release(OnButton);
        _host.Run();
        Assert.Equal("click", _heard[^1]);
    }

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("lid", false)]
    [InlineData("lid without hits", true)]
    [InlineData("lid in a group without hits", true)]
    [InlineData("lid that has yet to pop up", true)]
    [InlineData("clipped list", false)]
    [InlineData("disabled button", false)]
    public void What_lies_in_front_or_is_cut_off_decides(string change, bool clicks)
    {
        _lid.IsActive = change.StartsWith("lid");
        if (change == "lid without hits")
            _lid.Get<Graphic>()!.TakesHits = false;
        if (change == "lid in a group without hits")
            _lid.Add<CanvasGroup>().TakesHits = false;
        if (change == "lid that has yet to pop up")
            _lid.Transform.LocalScale = Vector3.Zero;
        if (change == "clipped list")
            _list.Add<RectMask>().Inset = new(0, 0, 250, 0);
        _button.Get<Spy>()!.Enabled = change != "disabled button";
        _host.Tap(new(380, 400));
        Assert.Equal(clicks, _heard.Contains("click"));
    }

    [Fact]
    public void The_world_under_the_interface_is_covered_and_fingers_are_apart()
    {
        Assert.True(_host.App.Input.IsCovered(OnList));
        Assert.False(_host.App.Input.IsCovered(Outside));
        _host.Press(Outside, 1);
        _host.Press(OnButton, 2);
        _host.Run();
        _host.Release(Outside, 1);
        _host.Run();
        Assert.Equal(["enter", "down"], _heard);
        _host.Release(OnButton, 2);
        _host.Run();
        Assert.Equal(["enter", "down", "up", "click", "exit"], _heard);
    }

    [Fact]
    public void What_comes_under_a_still_mouse_is_entered()
    {
        _button.IsActive = false;
        _host.Move(OnButton);
        _host.Run();
        Assert.Empty(_heard);
        _button.IsActive = true;
        _host.Run(2);
        Assert.Equal(["enter"], _heard);
    }

    [Fact]
    public void A_canvas_inside_another_one_lifts_a_button_above_what_covers_it()
    {
        _lid.IsActive = true;
        _button.Add<Canvas>().SortingLayer = SortingLayer.OverUI;
        _host.Run();
        Assert.Equal(new(100), _button.Rect.Size);
        _host.Tap(new(380, 400));
        Assert.Contains("click", _heard);
    }

    [Theory]
    [InlineData(CanvasMode.Camera)]
    [InlineData(CanvasMode.World)]
    public void A_canvas_in_the_world_is_met_where_its_camera_shows_it(CanvasMode mode)
    {
        var camera = new SceneObject("camera").Add<Camera>(camera => camera.OrthographicSize = 7);
        camera.Transform.Position = new(30, -20, -10);
        var canvas = _list.GetAbove<Canvas>()!;
        canvas.Camera = camera;
        canvas.Mode = mode;
        // One unit of the screen is 14 / 1920 of the world's.
        if (mode == CanvasMode.World)
            canvas.Transform.LocalScale = new(14 / 1920f, 14 / 1920f, 1);
        canvas.Transform.Position = new(30, -20, 0);
        _host.Run();
        _host.Tap(OnButton);
        Assert.Contains("click", _heard);
        _host.App.Renderer.MainCamera!.Transform.Position += new Vector3(10, 0, 0);
        _host.Run();
        _heard.Clear();
        _host.Tap(OnButton);
        Assert.Equal(mode == CanvasMode.Camera, _heard.Contains("click"));
    }

    [Fact]
    public void Enter_presses_the_last_button_again_unless_something_lies_on_it()
    {
        var cover = Box("cover", _list.Transform.Parent!.Object, new(400, 400), 500);
        cover.IsActive = false;
        int presses = 0;
        _button.Add<Button>().Clicked += () => presses++;
        _host.Tap(OnButton);
        Enter();
        Assert.Equal(2, presses);
        cover.IsActive = true;
        Enter();
        Assert.Equal(2, presses);

        void Enter()
        {
            _host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Enter));
            _host.Run();
        }
    }

    static SceneObject Box(string name, SceneObject parent, Vector2 centre, float size)
    {
        var box = new SceneObject(name, parent.Transform);
        box.Rect.Size = new(size);
        if (parent.Transform.Parent == null)
            box.Rect.AnchorMin = box.Rect.AnchorMax = Vector2.Zero;
        box.Rect.AnchoredPosition = centre;
        box.Add<Blocker>();
        return box;
    }

    sealed class Spy : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick
    {
        public List<string> Heard { get; set; } = null!;

        public void OnPointerEnter(PointerData pointer) => Heard.Add("enter");

        public void OnPointerExit(PointerData pointer) => Heard.Add("exit");

        public void OnPointerDown(PointerData pointer) => Heard.Add("down");

        public void OnPointerUp(PointerData pointer) => Heard.Add("up");

        public void OnPointerClick(PointerData pointer) => Heard.Add("click");
    }

    sealed class DragSpy : Component, IDrag
    {
        public List<string> Heard { get; set; } = null!;

        public void OnBeginDrag(PointerData pointer) => Heard.Add("begin");

        public void OnDrag(PointerData pointer) => Heard.Add("drag");

        public void OnEndDrag(PointerData pointer) => Heard.Add("end");
    }
}

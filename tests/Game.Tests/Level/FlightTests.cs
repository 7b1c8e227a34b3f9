using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class FlightTests : IDisposable
{
    readonly Stage _stage = new();
    readonly ItemPickAnimator.Settings _settings = new();
    readonly ItemPickAnimator _flights;
    readonly List<string> _landed = [];

    public FlightTests()
    {
        _flights = new(_stage, _stage, _stage, _settings, _stage.Cameras);
        _flights.Complete += item => _landed.Add(item.Type);
        _flights.Play();
    }

    public void Dispose() => _stage.Host.Dispose();

    void Run(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            _flights.Tick();
            _stage.Host.Run();
        }
    }

    [Fact]
    public void Each_find_flies_into_its_cell_and_melts_there()
    {
        _stage.Find("cat", new(2, 3, 0));
        Run(3);
        _stage.Find("dog", new(-1, -2, 0));
        var target = _stage.Plane.Children[^1];
        Assert.Equal(2, _stage.Plane.Children.Count(child => child.Object.Name == "item"));
        Run(20);
        Assert.Empty(_landed);
        // The bar scrolls meanwhile.
        _stage.Cells["dog"].Rect.AnchoredPosition += new Vector2(200, 0);
        int frames = 0;
        for (; _landed.Count < 2 && frames < 100; frames++)
            Run();
        Assert.InRange(frames, 15, 60);
        Assert.Equal(["cat", "dog"], _landed.Order());
        Assert.Equal(_landed, _stage.Counted);
        Assert.Equal(_stage.Cells["dog"].Transform.Position, target.Position);
        Run(15);
        Assert.DoesNotContain(_stage.Plane.Children, child => child.Object.Name == "item");
    }

    /// <summary>In a wide window the picture reaches down to the edge beside the bar.</summary>
    [Theory]
    [InlineData(-3.9f)]
    [InlineData(-10 / 3f)]
    public void A_find_from_below_its_cell_or_beside_it_lands_as_well(float height)
    {
        _stage.Find("cat", new(2, height, 0));
        for (int frames = 0; _landed.Count == 0; frames++)
        {
            Assert.True(frames < 100, "It has not landed.");
            Run();
        }
    }

    [Fact]
    public void No_step_is_longer_than_the_limit()
    {
        _settings.MaxSpeed = .1f;
        _stage.Find("cat", new(4, 4.5f, 0));
        var target = _stage.Plane.Children[^1];
        float longest = 0;
        while (_landed.Count == 0)
        {
            var before = target.Position;
            _flights.Tick();
            if (_landed.Count == 0)
                longest = MathF.Max(longest, (target.Position - before).Length());
            _stage.Host.Run();
        }
        Assert.Equal(.1f, longest, .001f);
    }

    [Fact]
    public void Waiting_ends_when_all_have_landed_and_nobody_holds_the_flights()
    {
        _flights.Stop();
        var wait = _flights.WaitAllAnimation(default);
        Run(5);
        Assert.False(wait.IsCompleted);
        _stage.Find("dog", new(0, 0, 0));
        Assert.Equal(2, _stage.Plane.Children.Count);
        _flights.PickItem(_stage.Last);
        _flights.Play();
        Run(5);
        Assert.False(wait.IsCompleted);
        while (_landed.Count == 0)
            Run();
        Run();
        Assert.True(wait.IsCompletedSuccessfully);
        using var stop = new CancellationTokenSource();
        _flights.Stop();
        wait = _flights.WaitAllAnimation(stop.Token);
        stop.Cancel();
        Run();
        Assert.True(wait.IsCanceled);
    }

    /// <summary>A picture under a bar with two cells.</summary>
    sealed class Stage : IScrollBar, IScrollBarEditor, IPickObserver
    {
        public Stage()
        {
            Cameras = new() { GameplayCamera = Camera(4), UICamera = Camera(5) };
            var canvas = new SceneObject("hud", rectangle: true).Add<Canvas>(canvas =>
                (canvas.Mode, canvas.Camera) = (CanvasMode.Camera, Cameras.UICamera)
            );
            Plane = canvas.Rect;
            foreach (string kind in (string[])["cat", "dog"])
            {
                var cell = new SceneObject(kind, Plane).Add<Image>();
                cell.Rect.Size = new(120);
                cell.Rect.AnchoredPosition = new(Cells.Count * 200 - 300, -800);
                Cells[kind] = cell;
            }
            Items = Cells.ToDictionary(cell => cell.Key, IItemUI (cell) => new Cell(cell.Value));
            Host.Run();
        }

        public event Action<IPickableItem>? Pick;

        public event Action<Vector3>? Miss
        {
            add { }
            remove { }
        }

        public HeadlessHost Host { get; } = new();
        public EnvironmentData Cameras { get; }
        public RectTransform Plane { get; }
        public Dictionary<string, Image> Cells { get; } = [];
        public List<string> Counted { get; } = [];
        public IPickableItem Last { get; private set; } = null!;
        public IReadOnlyDictionary<string, IItemUI> Items { get; }

        public void Find(string type, Vector3 place)
        {
            var item = new SceneObject(type).Add<InputStage.Thing>(thing => thing.Type = type);
            item.Transform.Position = place;
            Last = item;
            Pick?.Invoke(item);
        }

        public RectTransform GetTransform() => Plane;

        public RectTransform GetPlaneTransform() => Plane;

        public float MoveRoot(Transform cell, float duration) => 0;

        public void RefreshBar(IPickableItem item, int count) => Counted.Add(item.Type);

        public void ShowAnimation() { }

        static Camera Camera(float size)
        {
            var camera = new SceneObject("camera").Add<Camera>(camera => camera.OrthographicSize = size);
            camera.Transform.Position = new(0, 0, -10);
            return camera;
        }
    }

    sealed class Cell(Image image) : IItemUI
    {
        public bool IsTarget { get; set; }
        public bool IsChosen { get; set; }

        public Image GetItemImage() => image;

        public RectTransform GetTransform() => image.Rect;

        public RectTransform GetRoot() => image.Rect;

        public CanvasGroup GetCanvasGroup() => throw new NotSupportedException();

        public void UpdateText(int total, int hidden) { }

        public void SetupCompleteState() { }

        public void CreateCompleteFX() { }
    }
}

using Code.Difference.RemoteContent;
using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Difference;

/// <summary>A level on a card of the list. A press starts it if it is the next one.</summary>
public sealed class DifferenceElementView : PooledView
{
    public const float Width = 492,
        Height = 384;

    public static readonly Template Template = new("home/difference_card", Build, rectangle: true);

    IAssetsProvider _assets = null!;
    ILocalization _texts = null!;

    public PlacePhoto Preview = null!;

    public Label Description = null!,
        Counter = null!;

    public Button Play = null!;

    /// <summary>Each is there in its state only.</summary>
    public SceneObject CompleteState = null!,
        DefaultState = null!,
        LockState = null!;

    DifferenceLevelPooledData Shown => (DifferenceLevelPooledData)Data!;

    public override void SetData(PooledData data)
    {
        base.SetData(data);
        var (level, state) = (Shown.Level, Shown.State);
        int count = Math.Min(level.ItemsCount, AppHost.RemoteConfig.Get<int>(Keys.DifferenceNumberOfItems));
        _texts.Write(Description, level.DisplayedName);
        Counter.Text = $"{(state == ElementState.Complete ? count : 0)}/{count}";
        CompleteState.IsActive = state == ElementState.Complete;
        DefaultState.IsActive = state == ElementState.Default;
        LockState.IsActive = Preview.Look.IsLocked = state == ElementState.Lock;
        Preview.Show(level.Preview.IsNullOrEmpty() ? null : _assets.LoadDifferenceLevelPreview(level));
    }

    void Construct(IAssetsProvider assets, IDifferenceLevelLoader levelLoader, ILocalization texts)
    {
        (_assets, _texts) = (assets, texts);
        Play.Clicked += () =>
        {
            if (Shown.State == ElementState.Default)
                levelLoader.LoadLevel(Shown.Level);
        };
    }

    static void Build(SceneObject root)
    {
        Sheet.AsPart(root, Width, Height);
        Place card = (0, 0, Width, Height),
            photo = (22, 22, Width - 44, 252);
        var view = root.Add<DifferenceElementView>();
        var sheet = root.Image(Art.Panel.Row with { Drop = 14 }, card).Object;
        view.Preview = PlacePhoto.Build(sheet, Art.PhotoFrame.Plain with { Corner = 18 }, photo);
        view.Description = sheet.Label(Words.Plain(""), 30, Height - 54, 40, align: TextAlign.Left, room: 330);
        view.Counter = sheet.Label(
            Words.Plain(""),
            Width - 30,
            Height - 54,
            38,
            Art.Role.Bold,
            Art.Palette.InkSoft,
            TextAlign.Right,
            90
        );
        view.DefaultState = sheet.Image(new Art.Halo { Width = 5, Corner = 30 }, card.Inset(9, 9)).Object;
        view.DefaultState.Image(
            new Art.RoundButton
            {
                Icon = Art.Icons.Play,
                Colour = Art.Palette.Leaf,
                Share = .5f,
            },
            photo.MidX,
            photo.MidY,
            124
        );
        view.CompleteState = sheet.Image(new Art.Marker(Art.Mark.Found), photo.Right - 40, photo.Bottom - 34, 84).Object;
        view.LockState = sheet.Image(Art.Icons.Lock, photo.MidX, photo.MidY, 100).Object;
        view.Play = sheet.Button(card);
    }
}

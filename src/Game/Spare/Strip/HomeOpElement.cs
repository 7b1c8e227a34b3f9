/*
 * Builds a card with a photo, a flag and a name, and fills it anew each time the strip gives it
 * another place. Since cards are reused, ChangeElement replaces all that it shows and remembers
 * the index, which GetIter returns. The card holds one preview handle at a time.
 */
using Code.Main.RemoteContent;

namespace Code.Airplane;

/// <summary>Shows one place after the other on a card that only wants to be looked at.</summary>
public sealed class HomeOpElement : Component, IElement
{
    const float Width = 560,
        Height = 660;

    ILocalization _texts = null!;
    IAssetsProvider _assets = null!;
    IProvisionOpHandle? _preview;
    int _iter;

    public static readonly Template Template = new("elements/home/strip-card", Build);

    /// <summary>
    /// HomeOpStrip takes its cell size from here, and its step from one card to the next: 560 + 60
    /// = 620.
    /// </summary>
    public static Vector2 Size => new(Width, Height);

    public Image Flag = null!;

    public Image Preview = null!;

    public Label Label = null!;

    public void Construct(ILocalization texts, IAssetsProvider assets) => (_texts, _assets) = (texts, assets);

    public int GetIter() => _iter;

    public void ChangeElement(IElementData data, int iter)
    {
        // Other kinds of data make this cast throw, before anything on the card has changed.
        var level = ((CardElementData)data).Descriptor;
        _iter = iter;
        Flag.Art = new Drawn(new Art.Flag(level.CountryCode));
        Label.Text = _texts.GetLocalizedString(level.DisplayedName) ?? "";
        // The handle of the place shown before is released first; once overwritten, it could no
        // longer be reached.
        _preview?.Dispose();
        _preview = _assets.LoadLevelPreview(level).ProvideTo(Preview);
    }

    /// <summary>
    /// Releases the last preview, which no further change of place would do.
    /// </summary>
    protected override void OnDestroyed() => _preview?.Dispose();

    static void Build(SceneObject root)
    {
        Sheet.AsPart(root, Width, Height);
        root.Image(Art.Panel.Card, (0, 0, Width, Height));
        // The photo is 560 - 48 = 512 wide and ends at 24 + 500 = 524, the height at which the
        // flag is set, so the flag sits on its lower edge.
        var photo = root.Photo(Art.PhotoFrame.Plain, (24, 24, Width - 48, 500));
        root.Add<HomeOpElement>(element =>
        {
            element.Preview = photo.Picture;
            element.Flag = root.Image(new Art.Flag("it"), Width / 2, 524, 90);
            element.Label = root.Label(Words.Plain(""), Width / 2, 594, 54, room: Width - 60);
        });
        root.Add<PooledElement>();
    }
}

namespace Code.Core.PvP;

/// <summary>All emoji in a row. The first one that is pressed is sent, and a press beside them only closes the row.</summary>
public sealed class EmojiPick : Component
{
    const float OpenTime = .22f;

    static readonly Place Row = (24, 534, 1032, 150);

    static readonly Art.Icon[] Emojis =
    [
        Art.Emoji.Smile,
        Art.Emoji.Laughing,
        Art.Emoji.Wink,
        Art.Emoji.Wow,
        Art.Emoji.InLove,
        Art.Emoji.Thinking,
        Art.Emoji.Sorry,
        Art.Emoji.Cool,
    ];

    public static readonly Template Template = new("windows/emoji", Build);

    IWindowFactory _windowFactory = null!;
    EmojiElementFacade _bubble = null!;
    bool _isClosed;

    public void Construct(IWindowFactory windowFactory, EmojiElementFacade bubble) =>
        (_windowFactory, _bubble) = (windowFactory, bubble);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        var pick = root.Add<EmojiPick>();
        var beside = root.Layer("Beside");
        beside.Add<Blocker>();
        var close = beside.Add<Button>();
        close.Clicked += pick.CloseScreen;
        beside.Add<ButtonKey>(static press => press.Keys = [Key.Escape]);
        // Its tip points at the button that has opened it.
        var row = root.Image(new Art.Tooltip((MatchPanel.EmojiButton.MidX - Row.Left) / Row.Width) { Up = true }, Row);
        float pitch = (Row.Width - 24) / Emojis.Length;
        for (int i = 0; i < Emojis.Length; i++)
        {
            var emoji = Emojis[i];
            var place = Place.Around(Row.Left + 12 + pitch * (i + .5f), Row.MidY - 2, 104, 104);
            row.Object.Button(emoji, place).Clicked += () => pick.ShowEmoji(emoji);
        }
        row.Rect.Pivot = new(1, 1);
        Sheet.Lay(row.Rect, Row);
        row.Transform.ScaleTo(1, OpenTime).From(new(.6f, .3f, 1)).With(Ease.Back);
    }

    void ShowEmoji(Art.Icon emoji)
    {
        if (_isClosed)
            return;
        _bubble.Show(emoji);
        CloseScreen();
    }

    void CloseScreen()
    {
        if (_isClosed)
            return;
        _isClosed = true;
        _windowFactory.CloseWindow(Object);
    }
}

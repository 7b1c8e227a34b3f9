namespace Code.Core.PvP;

/// <summary>Lets the player choose what to send. Once the match is won it is deaf, like all its buttons.</summary>
public sealed class EmojiOpenButton(Button button, EmojiElementFacade bubble, GameUI hud, IWindowFactory windowFactory)
    : IInitializable
{
    public void Initialize() => hud.Answer(button, OpenEmojiPick);

    void OpenEmojiPick() => windowFactory.CreateWindow(Window.EmojiPick, includeSafeArea: false, bubble);
}

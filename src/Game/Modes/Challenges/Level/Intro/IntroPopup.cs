namespace Code.Challenges;

/// <summary>Leads the introduction of a challenge. Both of its buttons begin the search.</summary>
public sealed class IntroPopup(IntroPopupView view, IntroPopup.Context context) : IInitializable
{
    public void Initialize()
    {
        view.Confirm.Clicked += Close;
        view.PopUp.Window.Close!.Clicked += Close;
        foreach (var item in context.Items)
            view.AddItem(item);
        view.SetDescription(context.TimeLimit);
    }

    void Close() => view.PopUp.Close(context.OnComplete);

    /// <param name="TimeLimit">In seconds. There is none without a clock.</param>
    public sealed record Context(Action OnComplete, IReadOnlyList<ItemDescription> Items, int? TimeLimit);
}

namespace Code.UI.Element;

/// <summary>Lets keys press a button, as long as a click could.</summary>
public sealed class ButtonKey : Component
{
    public IReadOnlyList<Key> Keys = [];

    protected override void OnEnabled() => App.Current.Input.BeforeUpdate += Listen;

    protected override void OnDisabled() => App.Current.Input.BeforeUpdate -= Listen;

    void Listen()
    {
        var input = App.Current.RawInput;
        foreach (var report in input.Events)
            if (
                report is { Kind: RawKind.KeyPressed, IsRepeated: false }
                && Keys.Contains(report.Key)
                && !input.WantsText
                && App.Current.Interface.CanReach(Object)
            )
            {
                // Enter would also press again what was pressed last.
                App.Current.Interface.Selected = null;
                Object.Get<Button>()!.OnSubmit();
            }
    }
}

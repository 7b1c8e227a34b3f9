namespace Code.UI.Element;

/// <summary>Lets a key press a button, as long as a click could.</summary>
public sealed class ButtonKey : Component
{
    public Key Key;

    protected override void OnEnabled() => App.Current.Input.BeforeUpdate += Listen;

    protected override void OnDisabled() => App.Current.Input.BeforeUpdate -= Listen;

    void Listen()
    {
        var input = App.Current.RawInput;
        foreach (var report in input.Events)
            if (
                report is { Kind: RawKind.KeyPressed, IsRepeated: false }
                && report.Key == Key
                && !input.WantsText
                && App.Current.Interface.CanReach(Object)
            )
                Object.Get<Button>()!.OnSubmit();
    }
}

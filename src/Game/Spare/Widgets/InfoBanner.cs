namespace Code.UI.Element;

/// <summary>A short message that pops up and fades again.</summary>
public sealed class InfoBanner : Component
{
    const float PopTime = .25f;

    /// <summary>Paler than this, it pops up anew.</summary>
    const float Pale = .35f;

    Tween? _fade;

    public CanvasGroup Panel = null!;
    public Label Label = null!;

    /// <param name="text">If it is empty, the message before shows again.</param>
    public void ToggleLabel(string text)
    {
        if (text.Length > 0)
            Label.Text = text;
        if (Panel.Alpha < Pale)
            Panel.Transform.ScaleTo(1, PopTime).From(Vector3.Zero).With(Ease.Back);
        _fade?.Complete();
        _fade = Panel.FadeTo(0, UIAnimationData.EventComplete.Duration).From(1).With(UIAnimationData.EventComplete.Ease);
    }

    public void HideLabel()
    {
        _fade?.Complete();
        Panel.Alpha = 0;
    }
}

namespace Code.UI.Look;

/// <summary>A round hint button with the number of hints that are left, or a plus for getting more.</summary>
public sealed class HintLook : Component
{
    public Button Button = null!;

    public Image Face = null!;

    public Art.RoundButton Look = null!;

    public Label Number = null!;

    public Image More = null!;

    public int Count
    {
        get;
        set
        {
            field = value;
            Face.Art = new Drawn(Look with { Empty = value == 0 });
            More.Object.IsActive = value == 0;
            Number.Transform.Parent!.Object.IsActive = value > 0;
            Number.Text = $"{value}";
        }
    }
}

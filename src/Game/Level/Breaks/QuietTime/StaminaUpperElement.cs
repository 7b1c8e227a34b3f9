namespace Code.Services.Advertising;

/// <summary>One step of the stairs to more quiet time.</summary>
public sealed class StaminaUpperElement : Component
{
    public Label Label = null!;

    /// <summary>Seconds that it gives.</summary>
    public int Power
    {
        get;
        set
        {
            field = value;
            Label.Text = $"+{value}";
        }
    }
}

using System.Globalization;

namespace Code.UI.Element;

/// <summary>Writes today's date.</summary>
public sealed class DateSetter : Component
{
    public Label Date = null!;

    public string Format = "dd\nMMMM";

    protected override void OnEnabled() => Date.Text = Time.Today.ToString(Format, CultureInfo.InvariantCulture);
}

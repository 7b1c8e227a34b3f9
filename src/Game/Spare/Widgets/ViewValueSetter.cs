using System.Globalization;

namespace Code.UI.Element;

/// <summary>Puts a number into the words of a label.</summary>
public sealed class ViewValueSetter : Component
{
    public int Value;

    public Label Text = null!;

    protected override void OnFirstFrame() => Text.Text = string.Format(CultureInfo.InvariantCulture, Text.Text, Value);
}

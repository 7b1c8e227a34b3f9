namespace Code.Input;

/// <summary>Lengths on the glass: a gesture needs the same travel of the finger on every display.</summary>
public static class InputUtils
{
    const float CentimitersPerInch = 2.54f;

    public static float GetDPI() => App.Current.Screen.Dpi;

    public static float PixelsToCentimiters(float pixels) => pixels * CentimitersPerInch / GetDPI();

    public static Vector2 PixelsToCentimiters(Vector2 pixels) => pixels * CentimitersPerInch / GetDPI();
}

namespace Code.Airplane;

/// <summary>The ground on which the cards stand. It is as wide as the widest window, and the column sees its middle.</summary>
public sealed class GroundFacade : Component
{
    /// <summary>The rim of its highest wave sticks out.</summary>
    const float Rim = 16,
        Height = 400 * Art.Vista.Widest / 4096f;

    public Image Image = null!;

    public static Image Build(SceneObject on, float top)
    {
        var place = Place.Around(Art.Vista.Column / 2, top - Rim + Height / 2, Art.Vista.Widest, Height);
        var image = on.Group("Ground", place).Add<Image>();
        image.TakesHits = false;
        return image;
    }
}

namespace Code.Difference;

/// <summary>The marker of one difference.</summary>
public sealed class DifferenceProgressElementView : Component
{
    const float Size = 84,
        JumpScale = 1.28f,
        JumpTime = .25f;

    public Image Background = null!;

    public SceneObject Confirm = null!;

    public static DifferenceProgressElementView Build(SceneObject row)
    {
        var marker = new SceneObject("marker", row.Transform);
        Sheet.AsPart(marker, Size, Size);
        return marker.Add<DifferenceProgressElementView>(view =>
        {
            view.Background = marker.Image(new Art.Marker(Art.Mark.Open), Size / 2, Size / 2);
            view.Confirm = marker.Image(new Art.Marker(Art.Mark.Found), Size / 2, Size / 2).Object;
            view.Confirm.IsActive = false;
        });
    }

    public void MarkComplete()
    {
        Background.Enabled = false;
        Confirm.IsActive = true;
        Confirm.Transform.ScaleTo(1, JumpTime).From(new Vector3(JumpScale)).With(Ease.Back);
    }
}

namespace Code.UI.Element;

/// <summary>Lets the tile of a tab rise when it is chosen, and go when another one is.</summary>
public sealed class TabTransitions : Component, ITransitionsController
{
    const float Time = .24f;

    Tween? _motion;

    public SceneObject Quiet = null!;

    public RectTransform Chosen = null!;

    public Transform BigIcon = null!;

    /// <summary>How far the tile comes up, and how small its icon begins.</summary>
    public float Rise,
        SmallIcon;

    public Task PlayAsync(string id)
    {
        bool isChosen = id == Path.UI.Transitions.Select;
        if (!isChosen && id != Path.UI.Transitions.Default)
            return Task.CompletedTask;
        _motion?.Complete();
        Quiet.IsActive = !isChosen;
        Chosen.Object.IsActive = isChosen;
        if (!isChosen)
            return Task.CompletedTask;
        var rest = Chosen.AnchoredPosition;
        _motion = new Sequence()
            .Join(Chosen.MoveAnchoredTo(rest, Time).From(rest - new Vector2(0, Rise)).With(Ease.Back))
            .Join(BigIcon.ScaleTo(1, Time).From(new Vector3(SmallIcon)).With(Ease.Back));
        return _motion.WaitForEnd(default);
    }
}

namespace Roamly.Engine;

/// <summary>Tells the layout around it how large it wants to be.</summary>
public interface ILayoutElement
{
    LayoutSize Measure(Axis axis);
}

/// <summary>Gives its own rectangle a size.</summary>
public interface ILayoutFitter
{
    void Fit(Axis axis);
}

/// <summary>
/// Gives its children sizes and places. Called after its own size along the axis is known, widths before heights.
/// </summary>
public interface ILayoutGroup
{
    void Arrange(Axis axis);
}

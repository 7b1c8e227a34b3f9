namespace Code.Difference;

/// <summary>A row with a marker for each difference. They are ticked from the left, whatever is found.</summary>
public sealed class DifferenceProgressView : Component
{
    public LineLayout Layout = null!;

    /// <summary>"2/9".</summary>
    public Label Count = null!;

    public List<DifferenceProgressElementView> Elements { get; } = [];

    /// <summary>Makes so many markers, which fill the row together.</summary>
    public void SetElementCount(int count)
    {
        while (Elements.Count < count)
            Elements.Add(DifferenceProgressElementView.Build(Object));
        for (int i = 0; i < Elements.Count; i++)
            Elements[i].Object.IsActive = i < count;
        if (count > 1)
            Layout.Spacing = (Rect.Width - Elements[0].Rect.Width * count) / (count - 1);
        Count.Text = $"0/{count}";
    }

    public void SetProgress(int activeCount, int totalCount)
    {
        int found = totalCount - activeCount;
        Elements[found - 1].MarkComplete();
        Count.Text = $"{found}/{totalCount}";
    }
}

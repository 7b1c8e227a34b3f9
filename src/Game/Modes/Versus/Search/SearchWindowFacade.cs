namespace Code.Core.PvP;

/// <summary>The parts of the search, and the moments that its clips call.</summary>
public sealed class SearchWindowFacade : Component
{
    public event Action? OnIconAnimate,
        OnFind,
        OnShine,
        OnComplete,
        OnStartLoad;

    /// <summary>Repeats itself over both halves of the field.</summary>
    public Image Pattern = null!;

    /// <summary>The frame of the rival, over which light runs.</summary>
    public Image Frame = null!;

    public StateMachine Animator = null!;

    public Button CancelLoading = null!;

    public RectTransform Magnifier = null!;

    public Label SearchLabel = null!,
        PrepareLabel = null!;

    /// <summary>The big words when somebody is found.</summary>
    public Cheer Found = null!;

    public PvPGameIconFacade Player = null!,
        Opponent = null!;

    /// <summary>Everything together. It takes all hits until the match begins.</summary>
    public CanvasGroup Group = null!;

    /// <summary>Seconds that a search takes.</summary>
    public float MinSearch = 2,
        MaxSearch = 4;

    public void IconAnimate() => OnIconAnimate?.Invoke();

    public void FindOpponent() => OnFind?.Invoke();

    public void ShineAnimation() => OnShine?.Invoke();

    public void Complete() => OnComplete?.Invoke();

    public void StartLoad() => OnStartLoad?.Invoke();
}

namespace Code.UI.PooledScroll;

/// <summary>One item of a long list.</summary>
public abstract class PooledData;

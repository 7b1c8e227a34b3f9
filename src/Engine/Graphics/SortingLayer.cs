namespace Roamly.Engine;

/// <summary>Sprites and the canvases between them share one order: first by layer, from back to front, then by number.</summary>
public enum SortingLayer
{
    Default,
    Item,
    UI,
    OverUI,
}

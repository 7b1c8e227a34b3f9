namespace Code.Challenges;

/// <summary>
/// What all lists show of a level: its picture on a card, and whether it can be played, is won, or comes later. Only an open one
/// answers a press.
/// </summary>
public sealed class ChallengeCard : Component
{
    public static readonly Art.RoundButton PlaySign = new()
    {
        Icon = Art.Icons.Play,
        Colour = Art.Palette.Leaf,
        Share = .5f,
    };

    public Button Button = null!;
    public PlacePhoto Photo = null!;

    /// <summary>One for each state.</summary>
    public SceneObject Play = null!,
        Tick = null!,
        Lock = null!;

    /// <summary>Lies around the open one.</summary>
    public SceneObject Halo = null!;

    IAssetsProvider _assets = null!;

    public SceneObject Face => Button.Object.Get<ButtonLook>()!.Face.Object;

    /// <summary>The card with its picture. Whoever builds it puts the signs of the states where they belong.</summary>
    public static ChallengeCard Build(SceneObject on, Place place, Place photo)
    {
        var button = on.Button(PanelFor(ElementState.Default), place);
        return button.Object.Add<ChallengeCard>(card =>
        {
            card.Button = button;
            card.Photo = PlacePhoto.Build(card.Face, Art.PhotoFrame.Plain with { Corner = 18 }, photo);
            card.Halo = card.Face.Image(new Art.Halo { Width = 5, Corner = 30 }, place.Inset(9, 9)).Object;
        });
    }

    public void Show(ChallengeLevelPooledData data)
    {
        bool isOpen = data.State == ElementState.Default,
            isLocked = data.State == ElementState.Lock;
        var look = Button.Object.Get<ButtonLook>()!;
        look.Face.Art = new Drawn(PanelFor(data.State));
        look.Face.State = isLocked ? ArtState.Disabled : ArtState.Normal;
        Button.Enabled = isOpen;
        (Play.IsActive, Halo.IsActive, Lock.IsActive) = (isOpen, isOpen, isLocked);
        Tick.IsActive = data.State == ElementState.Complete;
        Photo.Look.IsLocked = isLocked;
        Photo.Show(data.Level.Preview.IsNullOrEmpty() ? null : _assets.LoadChallengeLevelPreview(data.Level));
    }

    static Art.Panel PanelFor(ElementState state) =>
        Art.Panel.Row with
        {
            Face = state == ElementState.Complete ? Art.Palette.Paper : Art.Palette.PaperLight,
            Drop = 14,
        };

    void Construct(IAssetsProvider assets) => _assets = assets;
}

namespace Code.Airplane;

/// <summary>Lets the cards stand on the stage: the one in front is the largest, and the only one with a caption.</summary>
public sealed class StandingCards : Component
{
    const float Step = 752,
        WideStep = 730,
        Smallest = .84f;

    float _place = float.NaN;
    Art.Vista _vista;

    public PooledScrollRectGridController Cards = null!;

    protected override void OnLateUpdate()
    {
        float place = Row.PlaceOf(Cards);
        var vista = Art.Vista.For(App.Current.Screen.Width, Screen.Height);
        if (place == _place && vista == _vista && !Idle.IsTurn)
            return;
        (_place, _vista) = (place, vista);
        for (int i = 0; i < Cards.ActiveElements.Count; i++)
            if (Cards.ActiveElements[i] is PreviewPooledView { Facade: var card })
                card.Object.Get<Member>()!.Stand(vista, card.Iter - place);
    }

    /// <summary>A card that stands there by the middle of its lower edge.</summary>
    public sealed class Member : Component
    {
        public RectTransform Card = null!;

        public CanvasGroup Caption = null!;

        /// <param name="way">How many pages it is away from the middle.</param>
        public void Stand(Art.Vista vista, float way)
        {
            float beside = Math.Min(1, MathF.Abs(way));
            // The row moves by whole pages.
            Card.AnchoredPosition = Card.AnchoredPosition with
            {
                X = Row.PageWidth / 2 + Row.Spread(vista, way, vista.Wide ? WideStep : Step) - way * Row.PageWidth,
            };
            Card.LocalScale = new(float.Lerp(1, Smallest, beside));
            Caption.Alpha = Math.Clamp(1 - 3 * beside, 0, 1);
        }
    }
}

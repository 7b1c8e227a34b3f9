using Code.UI.Element;
using Code.UI.PooledScroll;

namespace Code.Airplane;

/// <summary>The home tab: the places of the journey as photos on a washing line above the harbour.</summary>
static class HomePhotoTab
{
    public static readonly Template Template = new("windows/home", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        root.Across(new Art.WashingLine(), static vista => Art.WashingLine.Across(vista));
        var carousel = root.Layer("Carousel");
        var (photos, pager) = Carousel(carousel);
        var arrows = Arrows(carousel);
        var play = Play(carousel);
        root.Across(new Art.Awning { Slant = 0 }, static vista => Art.Awning.Over(vista));
        root.Add<TemplateContext>(context =>
            context.Installers =
            [
                new HomePhotoInstaller(photos, (PreviewPooledDataProvider)photos.DataProvider, play, arrows, pager),
            ]
        );
    }

    /// <summary>It can be swiped from everywhere on the screen, also from a button.</summary>
    static (PooledScrollRectGridController, Pager) Carousel(SceneObject on)
    {
        const float height = PhotoCard.Height;
        on.Add<Blocker>();
        var place = Place.Around(Art.Vista.Column / 2, LineShape.Top + height / 2, LineShape.PageWidth, height);
        var view = on.Group("Row", place);
        // Both neighbours are in view, and on the way the one that comes next.
        var seen = on.Group("In view", place.Inset(5 - LineShape.PageWidth, 0));
        var content = new SceneObject("Photos", view.Transform);
        content.Rect.Stretch();
        content.Rect.Size = new(LineShape.PageWidth, height);
        var scroll = on.Add<ScrollRect>(scroll =>
        {
            (scroll.Content, scroll.Viewport) = (content.Rect, view.Rect);
            (scroll.IsHorizontal, scroll.IsVertical) = (true, false);
        });
        var pager = on.Add<Pager>(pager => (pager.Scroll, pager.PageWidth) = (scroll, LineShape.PageWidth));
        var photos = on.Add<PooledScrollRectGridController>(photos =>
        {
            (photos.Scroll, photos.Template, photos.ExternalViewPort) = (scroll, PhotoCard.Template, seen.Rect);
            photos.CellSize = new(LineShape.PageWidth, height);
            photos.DataProvider = on.Add<PreviewPooledDataProvider>();
        });
        on.Add<PhotosOnLine>(line => line.Photos = photos);
        return (photos, pager);
    }

    static ScrollFacade Arrows(SceneObject on)
    {
        Button left = Arrow(Art.Signs.Left, 74, Key.Left),
            right = Arrow(Art.Signs.Right, 1006, Key.Right);
        return on.Add<ScrollFacade>(facade =>
            (facade.PreviousButton, facade.NextButton, facade.PreviousButtonGroup) = (left, right, left.Object.Add<CanvasGroup>())
        );

        Button Arrow(Art.Sign sign, float x, Key key)
        {
            var button = on.Button(new Art.RoundButton { Colour = Art.Palette.Sun, Sign = sign }, x, 800);
            button.Object.Add<ButtonKey>(press => press.Keys = [key]);
            return button;
        }
    }

    static PlayHomePhotoFacade Play(SceneObject on)
    {
        Place place = (240, 1410, 600, 176);
        var buttons = on.Group("Play", place);
        var play = buttons.Button(Art.Button.Main, place, "ui_play", 88, Art.Icons.Play, 92);
        play.Object.Add<PlayButtonScaler>();
        var locked = buttons.Button(Art.Button.Main, place, "ui_locked", 72, Art.Icons.Lock, 84);
        locked.Object.Get<ButtonLook>()!.IsLocked = true;
        return on.Add<PlayHomePhotoFacade>(facade =>
        {
            (facade.Buttons, facade.Button, facade.LockedButton) = (buttons, play, locked);
            (facade.BackButton, facade.ForwardButton) = (ToCurrent(buttons, 74), ToCurrent(buttons, 1006));
        });
    }

    static SceneObject ToCurrent(SceneObject on, float x)
    {
        var button = on.Button(new Art.RoundButton { Icon = Art.Icons.Map }, x, 930, 104).Object;
        button.Add<BackButton>();
        return button;
    }
}

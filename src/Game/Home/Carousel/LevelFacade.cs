namespace Code.Airplane;

/// <summary>What every carousel shows of a place, and what happens to it after a win.</summary>
public class LevelFacade : Component
{
    const float ShakeTime = .3f,
        FireworkTime = .9f;

    /// <summary>The place of the journey that it shows.</summary>
    public int Iter;

    public ImageClickObserver ClickObserver = null!;

    public Label LevelLabel = null!;

    public Label CountryLabel = null!;

    public Image FlagImage = null!;

    public PhotoLook Photo = null!;

    public Art.PhotoFrame Frame = new();

    public MedalTabController MedalTab = null!;

    /// <summary>What must be done to open the place, on cards that say it.</summary>
    public Label? Condition;

    /// <summary>Puts flag and country side by side around a point, or to the right of it.</summary>
    public void AddCountry(SceneObject on, float x, float y, bool isCentred = true)
    {
        var country = on.Group("Country", (isCentred ? x - 300 : x, y - 30, 600, 60));
        country.Add<LineLayout>(line => (line.Spacing, line.Alignment) = (20, isCentred ? Alignment.Centre : Alignment.Left));
        FlagImage = country.Image(new Art.Flag(""), x, y);
        CountryLabel = country.Label(Words.Plain(""), x, y, 38, Art.Role.SemiBold, Art.Palette.InkSoft, room: 500);
    }

    public void SetCountry(string code, string? name)
    {
        const float size = .72f;
        var flag = new Art.Flag(code);
        FlagImage.Art = new Drawn(flag);
        FlagImage.Rect.Size = new Vector2(flag.Size.Width, flag.Size.Height) * size;
        CountryLabel.Text = name ?? "";
    }

    public void SetFrame(Art.PhotoFrame frame) => Photo.Frame.Art = new Drawn(Frame = frame);

    /// <summary>Takes back what <see cref="Celebrate"/> will bring.</summary>
    public virtual void AwaitCelebration() { }

    /// <summary>The place was won.</summary>
    public virtual void Celebrate()
    {
        Burst(new Art.Firework(Art.Palette.Sun, 1), new(0, .88f), 300);
        Burst(new Art.Firework(Art.Palette.Coral, 2), new(1, .95f), 360);
        Burst(new Art.Firework(Art.Palette.Sky, 3), new(.97f, 0), 260);
        Photo.Transform.Shake(ShakeTime, 6);
    }

    /// <summary>Takes back what <see cref="Unlock"/> will bring.</summary>
    public virtual void AwaitUnlock() { }

    /// <summary>The player has come to the place.</summary>
    public virtual Tween? Unlock() => null;

    /// <param name="corner">Near which corner of the photo, in shares of it.</param>
    void Burst(Art.Firework look, Vector2 corner, float width)
    {
        var firework = Photo.Object.Image(look, 0, 0, width);
        (firework.Rect.AnchorMin, firework.Rect.AnchorMax, firework.Rect.AnchoredPosition) = (corner, corner, default);
        firework.TakesHits = false;
        firework.Transform.ScaleTo(1.1f, FireworkTime).From(new Vector3(.2f)).With(Ease.Out);
        firework.FadeTo(0, FireworkTime).From(1).With(Ease.In).Then(firework.Object.Destroy);
    }
}

using Code.Airplane;
using Code.Main.RemoteContent;

namespace Code.UI.ModeChoose;

/// <summary>
/// Offers all ways to play a finished place again. They open one after the other: after the first that is not finished, all are
/// locked.
/// </summary>
public sealed class ModeChooseWindow(
    int iter,
    CoreConfig order,
    PlaceForms forms,
    ILevelPack packs,
    ILevelLoader loader,
    ILocalization texts,
    IAssetsProvider assets,
    ModeChooseFacade facade
) : IInitializable, IDisposable
{
    const float ShowDuration = .25f,
        ShowDelay = .07f;

    readonly List<IProvisionOpHandle> _previews = [];
    bool _isStarting;

    public void Initialize()
    {
        texts.Write(facade.PopUp.Window.Title, () => $"{iter + 1}. {texts.Get(order.GetLevel(iter).DisplayedName)}");
        var pack = packs.GetPack(iter);
        var toFinish = new List<string>();
        int row = 0;
        foreach (var form in forms.At(iter))
        {
            var state =
                toFinish.Count > 0 ? Mode.Lock
                : form.IsWon ? Mode.Complete
                : Mode.InProgress;
            string name = texts.Get(ModeElement.Of(form.Look).ModeName) ?? "",
                condition = texts.Get("ui_finish_before", string.Join(" + ", toFinish)) ?? "";
            var (found, all) = form.CountIn(pack);
            if (form.Found > 0)
                found = Math.Min(all, form.Found);
            var view = ModeChooseTemplate.Row(facade.Root, row, form.Look, state, name, condition, (found, all));
            view.Photo.Suit(form.Request);
            _previews.Add(assets.LoadLevelPreview(form.Request.Level).ProvideTo(view.Photo.Picture));
            view.Play?.Clicked += () => Play(form);
            new Sequence()
                .Insert(row++ * ShowDelay, view.Transform.ScaleTo(1, ShowDuration).From(Vector3.Zero).With(Ease.Back))
                .Of(view);
            if (!form.IsWon)
                toFinish.Add(name);
        }
        facade.Enter(row);
    }

    public void Dispose()
    {
        foreach (var preview in _previews)
            preview.Dispose();
    }

    /// <summary>One tap starts one level. Who gives up its download can choose again.</summary>
    void Play(PlaceForm form)
    {
        if (_isStarting)
            return;
        _isStarting = true;
        var choice = new Dictionary<string, object>
        {
            ["mode"] = ModeElement.Of(form.Look).Report,
            [Path.Analytic.Parameter.Level] = iter,
        };
        PelloqManager.Instance.Tracking.Track(Path.Analytic.Event.PlayIntent, Json.Write(choice));
        loader.Play(form.Request, null, () => _isStarting = false);
    }
}

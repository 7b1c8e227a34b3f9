using System.Globalization;
using Code.Main.RemoteContent;

namespace Code.UI.ModeChoose;

/// <summary>
/// Offers all ways to play a finished place again. They open one after the other: after the first that is not finished, all are
/// locked.
/// </summary>
public sealed class ModeChooseWindow(
    int iter,
    CoreConfig order,
    ILocalization texts,
    IAssetsProvider assets,
    ModeChooseFacade facade,
    RoamlyModeChoseRunner classic,
    DoubleModeElement pairs,
    BlackAndWhiteModeElement grey
) : IInitializable, IDisposable
{
    const float ShowDuration = .25f,
        ShowDelay = .07f;

    readonly ModeElement[] _modes =
    [
        new(classic, "mode_classic", Art.Mode.Classic),
        new(pairs, "mode_double", Art.Mode.Double),
        new(grey, "mode_grey", Art.Mode.BlackAndWhite),
    ];

    readonly List<IProvisionOpHandle> _previews = [];
    bool _isStarting;

    public void Initialize()
    {
        texts.Write(facade.PopUp.Window.Title, () => $"{iter + 1}. {texts.Get(order.GetLevel(iter).DisplayedName)}");
        var level = order.GetLevel(iter);
        string? toFinish = null;
        int row = 0;
        foreach (var mode in _modes.Where(static mode => mode.Runner.IsEnabled()))
        {
            var state =
                toFinish != null ? Mode.Lock
                : mode.Runner.IsComplete() ? Mode.Complete
                : Mode.InProgress;
            string name = texts.GetLocalizedString(mode.ModeName) ?? "",
                condition = texts.Get("ui_finish_before", toFinish) ?? "";
            var view = ModeChooseTemplate.Row(facade.Root, row, mode, state, name, condition);
            if (mode.Look == Art.Mode.BlackAndWhite)
                view.Photo.Print = GreyPrint.Of(level);
            _previews.Add(assets.LoadLevelPreview(level).ProvideTo(view.Photo.Picture));
            view.Play?.Clicked += () => Play(mode.Runner);
            new Sequence()
                .Insert(row++ * ShowDelay, view.Transform.ScaleTo(1, ShowDuration).From(Vector3.Zero).With(Ease.Back))
                .Of(view);
            if (state == Mode.InProgress)
                toFinish = name;
        }
    }

    public void Dispose()
    {
        foreach (var preview in _previews)
            preview.Dispose();
    }

    /// <summary>One tap starts one level. Who gives up its download can choose again.</summary>
    void Play(IModeChoseRunner runner)
    {
        if (_isStarting)
            return;
        _isStarting = true;
        runner.Play(() => _isStarting = false);
    }
}

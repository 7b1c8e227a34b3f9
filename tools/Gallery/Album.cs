using Code.Airplane;
using Code.Bootstrap;
using Code.Challenges;
using Code.Core;
using Code.Data;
using Code.Installer;
using Code.Modes;
using Code.Services.Localization;
using Code.Services.RemoteLoaderService;
using Code.Services.SceneLoadService;
using Code.UI.Element;
using Code.UI.Event.Football;
using Code.UI.Look;
using SkiaSharp;

namespace Roamly.Gallery;

/// <summary>
/// All windows of the game and the tabs of its home screen in one language, on a few sheets: for whoever reads a translation.
/// What a window writes only when it is played with is missing.
/// </summary>
sealed class Album : IDisposable
{
    const int Columns = 8,
        Rows = 3,
        Won = 4;

    readonly HeadlessHost _host;
    readonly string _folder;
    readonly List<SKBitmap> _pictures = [];
    readonly HashSet<string> _printed = [];
    int _sheets;

    public Album(string language, string folder, int width, int height)
    {
        _folder = Directory.CreateDirectory(folder).FullName;
        _host = new(width, height);
        _host.App.Computer.Languages = [language];
        string calm = System.IO.Path.Combine(_folder, "calm.json");
        File.WriteAllText(calm, """{ "offer_data": {}, "tutorial_meta_windows_data": {} }""");
        _host.App.Computer.Arguments = [$"config={calm}"];
        _host.App.Store.Set("complete_tutor", "complete");
        _host.App.Store.Set("play_tutor", "complete");
        RoamlyGame.Start();
        _host.RunUntil(() => Find<SceneContext>() != null && Find<BootScreen>() == null);
    }

    public void Dispose() => _host.Dispose();

    public void Print()
    {
        GoOn();
        var home = Find<SceneContext>()!.Container;
        Take();
        foreach (var tab in _host.App.World.Scenes.FindAll<NavigationButton>(includeInactive: false).ToArray())
        {
            home.Resolve<INavigator>().Open(tab.Tab.ID);
            Take();
        }
        foreach (var template in GameTemplates.Of(GameModes.Shipped))
            Take(template, home);
        Finish();
    }

    /// <summary>Lets the player have won so many places that all tabs are open.</summary>
    void GoOn()
    {
        var home = Find<SceneContext>()!.Container;
        var (progress, order) = (home.Resolve<IProgress>(), home.Resolve<CoreConfig>());
        for (int i = 0; i < Won; i++)
            progress.GetData(order.GetLevel(i).ID).Complete = true;
        progress.SetIter(Won);
        var load = home.Resolve<ISceneLoader>().LoadMenu();
        _host.RunUntil(() => load.IsCompleted);
    }

    /// <summary>A window or a part of one as it is written, if nothing had the same words before. What changes is missing.</summary>
    void Take(Template template, Container home)
    {
        var over = new SceneObject("album", rectangle: true) { IsActive = false };
        over.Add<Canvas>(canvas => canvas.SortingOrder = short.MaxValue);
        var window = template.Create(over.Transform);
        var labels = window.GetAllBelow<LocalizationPicker>();
        string words = string.Join(' ', labels.Select(label => label.LocalizationId));
        if (words != "" && _printed.Add(words) && window.GetBelow<SceneContext>() == null)
        {
            labels.ForEach(label => home.Inject(label));
            window.GetAllBelow<Component>().ForEach(part => Fill(part, home));
            over.IsActive = true;
            Take();
        }
        over.Destroy();
        _host.Run();
    }

    /// <summary>Some parts put down in the end what they took up when they were filled, and some windows wait for it.</summary>
    static void Fill(Component part, Container home)
    {
        if (part is ContentDownloadPopup)
            home.Inject(part, new ContentDownloadContext(Download(), null, null));
        else if (part is TimerFacade)
            home.Inject(part, Season());
        else if (part is ChallengeLevelSelectorView or ChallengeLevelSelectorGridView)
            home.Inject(part);
        else if (part is PopUp popUp)
            popUp.IsWaiting = false;
    }

    static ContentDownloadRequest Download()
    {
        var size = new ContentState();
        size.SetProgress(new(8_000_000, 3_200_000, IsDone: false));
        var request = new ContentDownloadRequest(new("place"), size, RequestPriority.High);
        request.SetStatus(RequestStatus.InProgress);
        return request;
    }

    /// <summary>Ends in a few days.</summary>
    static EventData Season()
    {
        var end = Time.Today.AddDays(5);
        return new()
        {
            EndYear = end.Year,
            EndMonth = end.Month,
            EndDay = end.Day,
        };
    }

    void Take()
    {
        _host.Run(Time.FrameRate);
        using var picture = _host.Picture();
        _pictures.Add(
            picture.Resize(
                new SKSizeI(picture.Width / 2, picture.Height / 2),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
            )
        );
        if (_pictures.Count == Columns * Rows)
            Finish();
    }

    void Finish()
    {
        if (_pictures.Count == 0)
            return;
        var (width, height) = (_pictures[0].Width, _pictures[0].Height);
        using var sheet = SKSurface.Create(
            new SKImageInfo(width * Columns, height * ((_pictures.Count + Columns - 1) / Columns))
        );
        for (int i = 0; i < _pictures.Count; i++)
            sheet.Canvas.DrawBitmap(_pictures[i], i % Columns * width, i / Columns * height, SKSamplingOptions.Default);
        using var image = sheet.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Jpeg, 88);
        File.WriteAllBytes(System.IO.Path.Combine(_folder, $"{++_sheets}.jpg"), data.ToArray());
        _pictures.ForEach(static picture => picture.Dispose());
        _pictures.Clear();
    }

    T? Find<T>()
        where T : class => _host.App.World.Scenes.FindAll<T>(includeInactive: false).FirstOrDefault();
}

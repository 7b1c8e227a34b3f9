using System.Reflection;

namespace Code.Utility;

/// <summary>The commands by their groups, each with a field for every argument, over the end of the log.</summary>
sealed class ConsoleWindow : Component
{
    /// <summary>Above everything, the breaks included.</summary>
    const int Order = 1200;

    const float Width = 1000,
        Row = 92,
        FieldWidth = 230;

    const int LineLength = 95;

    /// <summary>The log changes while it is shown: it is written anew only then.</summary>
    string _shown = "";

    public Button Close { get; private set; } = null!;
    Label Lines { get; set; } = null!;

    public static ConsoleWindow Build(DeveloperConsole console)
    {
        var root = new SceneObject("console window", rectangle: true);
        root.Add<Canvas>(canvas => canvas.SortingOrder = Order);
        Sheet.AsScreen(root);
        root.Layer("Blocker").Add<Blocker>();
        var sheet = root.Image(Art.Panel.Card with { Corner = 24 }, (20, 20, 1040, 1880)).Object;
        List(sheet, console);
        var log = sheet.Image(new Art.Inset(), (40, 1380, Width, 490)).Object;
        log.Add<RectMask>();
        var window = root.Add<ConsoleWindow>(window =>
        {
            window.Close = sheet.Button(Art.RoundButton.Close, 1000, 74, 84);
            window.Lines = log.Label(Words.Plain(""), (60, 1396, 960, 460), 21, Art.Role.Regular, paragraph: true);
            window.Lines.Align = TextAlign.Left;
        });
        App.Current.World.Scenes.Keep(root);
        return window;
    }

    public void Show(IEnumerable<string> log)
    {
        string text = string.Join('\n', log.Select(line => line.Length > LineLength ? line[..LineLength] + "..." : line));
        if (text != _shown)
            Lines.Text = _shown = text;
    }

    static void List(SceneObject sheet, DeveloperConsole console)
    {
        var view = sheet.Group("Commands", (40, 130, Width, 1230));
        view.Add<Blocker>();
        view.Add<RectMask>();
        var content = new SceneObject("Content", view.Transform);
        content.Rect.Size = new(Width, 1230);
        content.Add<LineLayout>(line => (line.Axis, line.Spacing) = (Axis.Vertical, 6));
        content.Add<ContentFitter>(fitter => fitter.Height = true);
        view.Add<ScrollRect>(scroll => scroll.Content = content.Rect);
        foreach (var group in console.Commands.GroupBy(command => command.About.Group).OrderBy(group => group.Key))
        {
            var title = new SceneObject(group.Key, content.Transform);
            Sheet.AsPart(title, Width, 56);
            title.Label(Words.Plain(group.Key.Length > 0 ? group.Key : "General"), 20, 30, 34, align: TextAlign.Left);
            foreach (var command in group)
                Command(content, console, command);
        }
    }

    static void Command(SceneObject content, DeveloperConsole console, ConsoleCommand command)
    {
        var row = new SceneObject(command.About.Name, content.Transform);
        Sheet.AsPart(row, Width, Row);
        row.Image(new Art.Inset { Corner = 20 }, (0, 0, Width, Row));
        float left = Width - 150 - command.Parameters.Count * (FieldWidth + 10);
        bool isBare = command.About.Description.Length == 0;
        row.Label(
            Words.Plain(command.About.Name),
            20,
            isBare ? 46 : 32,
            32,
            Art.Role.Bold,
            align: TextAlign.Left,
            room: left - 30
        );
        if (!isBare)
            row.Label(
                Words.Plain(command.About.Description),
                20,
                70,
                20,
                Art.Role.Regular,
                Art.Palette.InkSoft,
                TextAlign.Left,
                left - 30
            );
        Func<string>[] words =
        [
            .. command.Parameters.Select((parameter, i) => Argument(row, parameter, left + i * (FieldWidth + 10))),
        ];
        row.Button(new Art.Button { Corner = 22, Lip = 8 }, (Width - 140, 12, 126, 68), Words.Plain("Run"), 32).Clicked += () =>
            console.Run(command, [.. words.Select(word => word())]);
    }

    /// <summary>A field to write in, or a button that goes round through what can be chosen.</summary>
    static Func<string> Argument(SceneObject row, ParameterInfo parameter, float x)
    {
        Place place = (x, 16, FieldWidth, 60);
        var choices = ConsoleCommand.Choices(parameter.ParameterType);
        if (choices.Count == 0)
        {
            var field = row.Field(place, parameter.ParameterType == typeof(int) ? "0" : "", 28);
            field.MostLetters = 80;
            return () => field.Text;
        }
        int chosen = 0;
        var button = row.Button(Art.Button.Quiet with { Corner = 20, Lip = 7 }, place, Words.Plain(choices[0]), 26);
        button.Clicked += () => button.Object.Get<ButtonLook>()!.Label!.Text = choices[chosen = (chosen + 1) % choices.Count];
        return () => choices[chosen];
    }
}

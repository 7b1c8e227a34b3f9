using Roamly.Benchmarks;

// "arriving" lets content arrive meanwhile; "look" shows the scene and leaves it to the eye.
const string name = "Roamly benchmark";

// The window comes back in the size of its last run, so that is where the size is given.
string folder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), name);
Directory.CreateDirectory(folder);
File.WriteAllText(Path.Combine(folder, "window"), "0 0 1080 960 0 0");

return DesktopHost.Run(new(name, Start));

void Start()
{
    var camera = LevelScene.Build();
    if (args.Contains("look"))
        return;
    Composing.Report();
    camera.Object.Add<Measurement>(measurement => measurement.Arrival = args.Contains("arriving") ? new() : null);
}

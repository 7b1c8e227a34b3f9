using Roamly.Gallery;
using SkiaSharp;

// Roamly.Gallery                   every widget and engine feature in a window; arrow keys and tabs turn the pages
// Roamly.Gallery print [folder]    all pages as pictures, upright and wide, without a window
// Roamly.Gallery album LANGUAGE    all windows of the game in a language ("de"), in out/album
// Roamly.Gallery round PLACE...    all that places of the journey hide when they are played again, in out/rounds; 18 is the first of them
if (args is ["album", var language])
{
    using var album = new Album(language, $"out/album/{language}", 1080, 1920);
    album.Print();
    return 0;
}
if (args is ["round", .. var places])
{
    foreach (string place in places)
        LaterRound.Print(int.Parse(place), Directory.CreateDirectory("out/rounds").FullName);
    return 0;
}
if (args is not ["print", ..])
    return DesktopHost.Run(new("Roamly Gallery", () => Browser.Template.Create()), args);

string folder = args.Length > 1 ? args[1] : "out/gallery";
Directory.CreateDirectory(folder);
foreach (var (name, width, height) in new[] { ("upright", 1080, 1920), ("wide", 1920, 1080) })
{
    using var host = new HeadlessHost(width, height);
    var browser = Browser.Template.Create().Get<Browser>()!;
    for (int i = 0; i < Pages.All.Length; i++)
    {
        browser.Show(i);
        host.Run(Time.FrameRate);
        host.Picture().Dispose();
        using var picture = host.Picture();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(
            Path.Combine(folder, $"{i + 1:00}-{Pages.All[i].Name.Replace(' ', '-').ToLowerInvariant()}-{name}.png"),
            data.ToArray()
        );
    }
}
return 0;

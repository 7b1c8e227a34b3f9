using Roamly.Gallery;
using SkiaSharp;

// Prints all pages as pictures.
string folder = args.Length > 0 ? args[0] : "out/gallery";
Directory.CreateDirectory(folder);
foreach (var (width, height) in new[] { (1080, 1920), (1920, 1080) })
foreach (var page in Pages.All)
{
    using var host = new HeadlessHost(width, height);
    page.Create();
    host.Run(3);
    using var picture = host.Picture();
    using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
    File.WriteAllBytes(Path.Combine(folder, $"{page.Key}-{width}.png"), data.ToArray());
}

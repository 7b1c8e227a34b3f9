using Code.Bootstrap;
using Roamly.Engine;
using Roamly.Illustration.Interface;

using var icon = new Emblem().Print(pixelsPerUnit: .5f);
const string help = """
    Roamly: find things in large, crowded pictures, and travel on.

    Roamly            plays the game; if it is open already, it comes to the front
    Roamly ADDRESS    begins with the place that a link names, as in roamly://play?ID=it_harbour&Mode=Game
    Roamly --help     shows this
    """;
return DesktopHost.Run(new("Roamly", static () => RoamlyGame.Start()) { Icon = icon.Image, Help = help }, args);

using Code.Bootstrap;
using Roamly.Engine;
using Roamly.Illustration.Interface;

const string help = """
    Roamly: find things in large, crowded pictures, and travel on.

    Roamly            plays the game; if it is open already, it comes to the front
    Roamly ADDRESS    begins with the place that a link names, as in roamly://play?ID=it_harbour&Mode=Game
    Roamly --help     shows this
    """;
var game = new DesktopGame("Roamly", static () => RoamlyGame.Start())
{
    Icon = static () => new Emblem().Print(pixelsPerUnit: .5f).Image,
    Words = Messages.In,
    Help = help,
};
return DesktopHost.Run(game, args);

using Code.Bootstrap;
using Roamly.Engine;
using Roamly.Illustration.Interface;

using var icon = new Emblem().Print(pixelsPerUnit: .5f);
return DesktopHost.Run(new("Roamly", static () => RoamlyGame.Start()) { Icon = icon.Image }, args);

using Code.Bootstrap;
using Roamly.Engine;

return DesktopHost.Run(new("Roamly", RoamlyGame.Start), args);

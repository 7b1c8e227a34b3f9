using Roamly.Engine;

return DesktopHost.Run(new("Roamly", () => { }), args);

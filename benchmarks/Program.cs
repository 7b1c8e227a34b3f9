using Roamly.Benchmarks;

return DesktopHost.Run(new("Roamly benchmark", () => LevelScene.Build()));

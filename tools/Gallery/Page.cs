namespace Roamly.Gallery;

/// <summary>One page of the gallery. Its content lies between 290 and 1680.</summary>
sealed record Page(string Name, Art.Icon Icon, Action<SceneObject> Build);

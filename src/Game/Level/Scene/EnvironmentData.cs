namespace Code.Installer;

/// <summary>The cameras of a level: one looks at the picture, the other at the interface before it.</summary>
public sealed class EnvironmentData
{
    public Camera GameplayCamera = null!,
        UICamera = null!;
}

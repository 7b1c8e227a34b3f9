namespace Code.Services.Audio;

/// <summary>The switch of the answers to touches.</summary>
public interface IVibroEditor : IToggleEditor;

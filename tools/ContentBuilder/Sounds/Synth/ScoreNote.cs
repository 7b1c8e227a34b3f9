namespace Roamly.ContentBuilder.Synth;

/// <summary>A note of the score; beats and length are in beats, velocity from 0 to 1.</summary>
readonly record struct ScoreNote(double Beat, double Length, int Midi, double Velocity);

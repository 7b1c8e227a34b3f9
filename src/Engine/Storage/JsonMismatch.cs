namespace Roamly.Engine;

/// <summary>A value that is not what its place expects. The place is put together on the way out.</summary>
sealed class JsonMismatch(string problem, string place = "") : Exception
{
    public override string Message => place == "" ? $"The JSON {problem}." : $"'{place}' {problem}.";

    /// <summary>The same, seen from the record or list around it.</summary>
    public JsonMismatch In(string outer) => new(problem, place == "" || place[0] == '[' ? outer + place : $"{outer}.{place}");
}

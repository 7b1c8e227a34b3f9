namespace Code.Airplane;

/// <summary>Starts the place that the carousel shows.</summary>
public interface IPlay
{
    void Open();
}

namespace Code.Data;

/// <summary>A record that order lists name by a unique identifier.</summary>
public interface IUniquelyIdentifiable
{
    string GetUID();
}

namespace Code.Airplane;

/// <summary>Remembers with which place the home screen begins.</summary>
public interface IAirplane
{
    void SetStartLevelIter(int iter);

    int GetStartLevelIter();
}

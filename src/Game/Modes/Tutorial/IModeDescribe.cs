namespace Code.Tutorial;

/// <summary>Tells what a wrong guess will cost.</summary>
public interface IModeDescribe
{
    void Show();
}

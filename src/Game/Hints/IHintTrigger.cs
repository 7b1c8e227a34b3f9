namespace Code.Core;

/// <summary>Does what a tap on a hint button does.</summary>
public interface IHintTrigger
{
    void UseMagnifier();

    void UseMagnet();

    void UseCompass();

    void UseTimer();
}

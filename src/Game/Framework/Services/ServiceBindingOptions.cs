namespace Mirvane.Foundation;

public enum ServiceBindingOptions
{
    Default,

    /// <summary>The implementation cannot be bound to the same interface again.</summary>
    Exclusive,
}

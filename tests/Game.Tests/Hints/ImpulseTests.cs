namespace Code.Tests;

public sealed class ImpulseTests : IDisposable
{
    readonly HudStage _stage = new();

    public void Dispose() => _stage.Dispose();

    int Marks => _stage.Host.App.World.Scenes.FindAll<ImpulseHintFacade>(includeInactive: false).Count();

    [Fact]
    public void Everything_hidden_is_marked_until_it_is_found_or_the_time_is_over()
    {
        var thing = _stage.AddThing("cup", new(1, 1));
        _stage.AddThing("cup", new(3, 1));
        _stage.AddThing("key", new(-2, 4));
        _stage.Play();
        using var hint = new ImpulseHint(_stage.Get<ILevel>(), _stage.Get<IPickObserver>(), new() { Duration = 1 });
        hint.Use();
        hint.Use();
        _stage.Host.Run();
        Assert.Equal((3, false), (Marks, hint.IsActive));
        thing.PickTrigger();
        _stage.Host.Run();
        Assert.Equal(2, Marks);
        _stage.Host.Run(70);
        Assert.Equal(0, Marks);
    }
}

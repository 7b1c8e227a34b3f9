using Roamly.Engine;

namespace Code.Tests;

public sealed class EventBusTests
{
    readonly EventBus _bus = new();
    readonly List<string> _heard = [];

    [Fact]
    public void The_type_under_which_an_event_is_published_decides_who_hears_it()
    {
        _bus.SubscribeAssignable<Exception>(_ => _heard.Add("any"));
        _bus.SubscribeExact<Exception>(_ => _heard.Add("exact"));
        _bus.SubscribeExact<ArgumentException>(_ => _heard.Add("argument"));

        _bus.Publish(new ArgumentException());
        Assert.Equal(["any", "argument"], _heard);
        _bus.Publish<Exception>(new ArgumentException());
        Assert.Equal(["any", "argument", "any", "exact"], _heard);
    }

    [Fact]
    public void A_method_is_found_again_when_it_unsubscribes_even_while_it_is_called()
    {
        _bus.SubscribeExact<string>(Once);
        _bus.SubscribeExact<string>(_heard.Add);
        _bus.UnsubscribeAssignable<string>(_heard.Add);

        _bus.Publish("a");
        _bus.Publish("b");

        Assert.Equal(["once a", "a", "b"], _heard);

        void Once(string word)
        {
            _heard.Add("once " + word);
            _bus.UnsubscribeExact<string>(Once);
        }
    }

    [Fact]
    public void A_handler_of_another_type_is_an_error()
    {
        _bus.Subscribe(new AssignableEventFilter<object>(), new ActionEventHandler<string>(_heard.Add));
        _bus.Publish("fits");
        var error = Assert.Throws<InvalidOperationException>(() => _bus.Publish(new Version(1, 0)));
        Assert.Contains("System.Version", error.Message);
        Assert.Equal(["fits"], _heard);
    }

    [Fact]
    public void An_event_can_be_heard_in_the_next_frame()
    {
        using var host = new HeadlessHost();
        Assert.True(_bus.PublishAsync("nobody").IsCompleted);
        _bus.SubscribeExact<string>(_heard.Add);
        var published = _bus.PublishAsync("later");
        Assert.Empty(_heard);
        host.RunUntil(() => published.IsCompleted);
        Assert.Equal(["later"], _heard);
    }
}

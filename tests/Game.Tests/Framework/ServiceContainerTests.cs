namespace Code.Tests;

public sealed class ServiceContainerTests
{
    readonly ServiceContainer _services = new();

    ServiceDescriptor Descriptor(object service) => _services.CreateServiceDescriptor(service);

    [Fact]
    public void Services_are_found_in_the_order_of_their_registration()
    {
        Assert.Null(_services.GetServices<string>());
        Descriptor("first").BindTo<string>().BindTo<IComparable>().Add();
        Descriptor("second").BindTo<string>().Add();
        Descriptor("first").BindTo<string>().Add();

        Assert.Equal(["first", "second"], _services.GetServices<string>()!);
        Assert.Equal("second", _services.GetService<string>());

        _services.RemoveService("second");
        Descriptor("first").BindTo<string>().Remove();
        Assert.Empty(_services.GetServices<string>()!);
        Assert.Equal("first", _services.GetService<IComparable>());
    }

    [Fact]
    public void An_exclusive_binding_cannot_be_repeated_for_the_same_service()
    {
        Descriptor("mine").BindTo<string>(ServiceBindingOptions.Exclusive).Add();
        Descriptor("other").BindTo<string>(ServiceBindingOptions.Exclusive).Add();

        Assert.Throws<InvalidOperationException>(Descriptor("mine").BindTo<string>().Add);
        Assert.Throws<InvalidOperationException>(Descriptor("mine").BindTo<string>(ServiceBindingOptions.Exclusive).Add);
        var descriptor = Descriptor("new").BindTo<string>().BindTo<string>(ServiceBindingOptions.Exclusive);
        Assert.Throws<InvalidOperationException>(() => descriptor.BindTo<string>());
        Assert.Equal(["mine", "other"], _services.GetServices<string>()!);
    }
}

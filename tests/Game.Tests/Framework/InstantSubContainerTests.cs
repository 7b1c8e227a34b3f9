using Roamly.Engine;

namespace Code.Tests;

public sealed class InstantSubContainerTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Shows_only_what_is_offered_and_starts_with_its_parent(bool withKernel)
    {
        var container = new Container();
        var inside = container.FromInstantSubContainer().WithInstaller<Downloads>("pictures");
        if (withKernel)
            inside.WithKernel();
        inside.Bind(typeof(IQueue), typeof(ICleaner));

        var queue = (Queue)container.Resolve<IQueue>();
        Assert.Same(queue, container.Resolve<IQueue>());
        Assert.IsType<Cleaner>(container.Resolve<ICleaner>());
        Assert.False(container.Has<Queue>());

        new HookRunner(container).Initialize();
        Assert.Equal(withKernel, queue.IsStarted);
    }

    interface IQueue;

    interface ICleaner;

    sealed class Cleaner : ICleaner;

    sealed class Queue(string what) : IQueue, IInitializable
    {
        public bool IsStarted { get; private set; }

        public void Initialize() => IsStarted = what == "pictures";
    }

    sealed class Downloads(string what) : InstallerBase
    {
        public override void InstallBindings()
        {
            Container.BindInterfacesAndSelf<Queue>().AsSingle().WithArguments(what);
            Container.Bind<ICleaner>().To<Cleaner>().AsSingle();
        }
    }
}

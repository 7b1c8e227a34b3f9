namespace Roamly.Engine;

/// <summary>The container of the whole run. It is built and started as soon as it is created, and survives all scenes.</summary>
public sealed class ProjectContext : Context
{
    protected internal override void OnCreated()
    {
        World.Scenes.Keep(Object);
        var inside = new List<TemplateContext>();
        Build([], null, null, inside);
        App.Current.Composition.Project = this;
        Start();
        inside.ForEach(static context => context.Start());
    }
}

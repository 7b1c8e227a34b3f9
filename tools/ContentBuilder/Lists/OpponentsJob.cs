using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration.Interface;

namespace Roamly.ContentBuilder;

/// <summary>Who may come as a rival: first names for every country that has a flag.</summary>
public sealed class OpponentsJob : Job
{
    public const string File = "content/opponents.txt";

    readonly OpponentRawData[] _opponents;

    public OpponentsJob(Recipe names)
        : base("opponents")
    {
        _opponents =
        [
            .. Flag
                .Countries.Order()
                .SelectMany(names.Words, static (country, name) => new OpponentRawData(name, country.ToUpperInvariant())),
        ];
        names.Done();
    }

    public override IReadOnlyList<string> Inputs => [File, "src/Game/Content/Files", "tools/ContentBuilder/Lists"];

    public override IEnumerable<Pack> Make() => [new(Name, [new("versus/opponents", "Opponents", DataFile.Write(_opponents))])];
}

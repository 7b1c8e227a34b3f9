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
        _opponents = [.. Flag.Countries.Order().SelectMany(country => Read(names, country))];
        names.Done();
    }

    public override IReadOnlyList<string> Inputs => [File, "src/Game/Content/Files", "tools/ContentBuilder/Lists"];

    public override IEnumerable<Pack> Make() => [new(Name, [new("versus/opponents", "Opponents", DataFile.Write(_opponents))])];

    static IEnumerable<OpponentRawData> Read(Recipe names, string country)
    {
        string[][] sides =
        [
            .. names.Text(country).Split('/').Select(side => side.Split(' ', StringSplitOptions.RemoveEmptyEntries)),
        ];
        if (sides is not [var women, var men])
            throw names.Wrong(country, "Names are parted by one stroke: 'women / men'.");
        return women
            .Union(men)
            .Select(name => new OpponentRawData(
                name,
                country.ToUpperInvariant(),
                !men.Contains(name) ? Likeness.Woman
                    : !women.Contains(name) ? Likeness.Man
                    : Likeness.Anybody
            ));
    }
}

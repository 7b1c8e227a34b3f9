using System.Text;
using Code.Tests;
using Roamly.Illustration.Interface;

namespace Code.Core.PvP.Tests;

/// <summary>Who comes as a rival.</summary>
public sealed class RivalTests
{
    /// <summary>As they are seen in the passport. The player has the first one.</summary>
    static readonly string[] Women = ["02", "05", "07", "09"],
        Men = ["03", "04", "06", "08", "10"],
        Animals = ["11", "12", "13", "14"];

    [Fact]
    public void Every_name_of_every_country_comes_with_all_faces_that_suit_it_and_no_others()
    {
        using var game = new PlayedGame();
        using var list = game.Get<IAddressablesService>().LoadAssetAsync<byte[]>("versus/opponents", default);
        list.WaitForCompletion();
        var names = DataFile.Read<OpponentRawData[]>(list.Result);
        var rivals = game.Get<IPvPProfileProvider>();
        var first = rivals.GetOpponentData(default);
        game.Host.RunUntil(() => first.IsCompleted);
        var faces = Enumerable
            .Range(0, 20_000)
            .Select(_ => rivals.GetOpponentData(default).Result)
            .ToLookup(static rival => rival.NickName, static rival => rival.Icon);

        Assert.Equal(Flag.Countries.Count(), names.DistinctBy(static name => name.Country).Count());
        Assert.All(names, name => Assert.Equal(Suiting(name.Likeness), faces[name.NickName].Distinct().Order()));
        foreach (var (name, own) in new[] { ("Ingrid", Women), ("Oliver", Men), ("Yuki", [.. Women, .. Men]) })
            Assert.Equal([.. own.Order(), .. Animals], faces[name].Distinct().Order());
    }

    [Fact]
    public void A_name_from_an_older_list_suits_everybody() =>
        Assert.Equal(
            new("Ada", "GB", Likeness.Anybody),
            DataFile.Read<OpponentRawData>(Encoding.UTF8.GetBytes("""{ "NickName": "Ada", "Country": "GB" }"""))
        );

    static IEnumerable<string> Suiting(Likeness likeness) =>
        likeness switch
        {
            Likeness.Woman => [.. Women, .. Animals],
            Likeness.Man => [.. Men, .. Animals],
            _ => Women.Concat(Men).Order().Concat(Animals),
        };
}

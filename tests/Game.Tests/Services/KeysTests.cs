using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using Path = Code.Data.Path;

namespace Code.Tests;

public sealed class KeysTests
{
    /// <summary>Keys that whoever sets the configuration may still send, and that mean nothing here.</summary>
    static readonly string[] Ignored =
    [
        "is_zoom_in_step_available",
        "is_sort_main_progression",
        "error_for_medal",
        "hints_amount_quiz",
        "start_offer_type",
        "generate_content_settings",
    ];

    [Fact]
    public void The_game_asks_for_every_value_of_its_configuration()
    {
        var asked = Words().Select(static word => word.Split('/')[0]).ToHashSet();
        var known = typeof(GameConfigRecord).GetFields().Select(static field => field.Name).ToArray();
        Assert.Equal(Ignored.Order(), known.Where(key => !asked.Contains(key)).Order());

        var named = typeof(Path.RemoteConfig.Keys).GetFields().Select(static field => (string)field.GetRawConstantValue()!);
        Assert.Equal(known.Except(Ignored).Order(), named.Order());
    }

    /// <summary>Every text that the game's code puts to use. A constant that nobody uses is not among them.</summary>
    static IEnumerable<string> Words()
    {
        using var program = new PEReader(File.OpenRead(typeof(Path).Assembly.Location));
        var reader = program.GetMetadataReader();
        for (var next = reader.GetNextHandle(default(UserStringHandle)); !next.IsNil; next = reader.GetNextHandle(next))
            yield return reader.GetUserString(next);
    }
}

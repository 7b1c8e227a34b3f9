using Roamly.Engine;
using Path = System.IO.Path;

namespace Code.Tests;

public sealed class PostprocessingTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Pictures_of_levels_get_a_finish_if_the_configuration_wants_it(bool isWanted)
    {
        string file = Path.GetTempFileName();
        File.WriteAllText(file, $$"""{"is_postprocessing_enabled":{{(isWanted ? 1 : 0)}}}""");
        using var game = new PlayedGame(arguments: [$"config={file}"]);
        File.Delete(file);
        game.Play(0);
        var cameras = game.Get<EnvironmentData>();
        Assert.Equal((isWanted, false), (cameras.GameplayCamera.Finish != null, cameras.UICamera.Finish != null));
    }
}

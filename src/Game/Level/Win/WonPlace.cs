using Code.Core;
using Code.Logic;
using Code.Services.Addressables;

namespace Code.UI.Windows;

/// <summary>The place that was searched through: its photo, its name, and the number of things found in it.</summary>
public sealed class WonPlace : Component
{
    public PlacePhoto Photo = null!;
    public Label Name = null!;
    public Label Count = null!;

    void Construct(IGameConfig game, ILevel level, LevelRequest request, IAssetsProvider assets)
    {
        (Name.Text, Count.Text) = (game.GetName(), $"{level.Total}/{level.Total}");
        Photo.Show(request.Photo, assets);
    }
}

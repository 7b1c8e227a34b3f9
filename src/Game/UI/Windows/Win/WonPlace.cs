using Code.Core;
using Code.Logic;
using Code.Services.Addressables;

namespace Code.UI.Windows;

/// <summary>A photo of the place that was searched through, with its name and the number of things found in it.</summary>
public sealed class WonPlace : Component
{
    IAssetLoadOperation<Sprite>? _photo;

    public PhotoLook Photo { get; set; } = null!;
    public Label Name { get; set; } = null!;
    public Label Count { get; set; } = null!;

    protected override void OnDestroyed() => _photo?.Dispose();

    void Construct(IGameConfig game, ILevel level, CoreConfig journey, IAddressablesService addressables)
    {
        Name.Text = game.GetName();
        int count = level.GetAllItem().Count;
        Count.Text = $"{count}/{count}";
        if (!journey.GetCurrent().Preview.IsNullOrEmpty())
            ShowAsync(journey.GetCurrent().Preview!, addressables).Forget();
    }

    async Task ShowAsync(ContentReference preview, IAddressablesService addressables)
    {
        _photo = addressables.LoadAssetAsync<Sprite>(preview, default);
        await _photo.WaitForCompletionAsync(default);
        Photo.Picture.Sprite = _photo.Result;
    }
}

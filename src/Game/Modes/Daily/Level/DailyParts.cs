namespace Code.Daily.UI;

/// <summary>The tray with a cell for each thing.</summary>
sealed class DailyTrayPart : TrayPart
{
    protected override void BindCells() =>
        Container
            .BindInterfaces<DailyScrollBar>()
            .AsSingle()
            .WithArguments(new ScrollBar.Settings { ItemTemplate = DailyItemUI.Template, CompleteDelay = .2f });
}

/// <summary>The panels beside finds.</summary>
sealed class DailyFindsPart : FindsPart
{
    public override void InstallBindings() => Container.BindInterfaces<DailyInfoPanel>().AsSingle();
}

/// <summary>No cell belongs to a kind here, so its picture comes from the level.</summary>
sealed class DailyInfoPanel(ILevel level, IItems items, IScrollBar scrollBar, Camera camera, InfoPanel.Settings settings)
    : InfoPanel(items, scrollBar, camera, settings)
{
    protected override Sprite? FindPanelPreviewImage(IPickableItem item) =>
        level.GetInstance().GetCollection().Sprites[item.Type];
}

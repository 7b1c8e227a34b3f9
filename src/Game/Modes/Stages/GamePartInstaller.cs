namespace Code.Modes.Stages;

/// <summary>Binds a level whose things come stage by stage.</summary>
sealed class GamePartInstaller : SearchInstaller
{
    protected override void BindWinObserver() => Container.BindInterfaces<GamePartLogic>().AsSingle();

    protected override void BindWinAnimator()
    {
        BindIncome(Path.Coin.Incomes.WinDefault);
        Container.BindInterfaces<GamePartWinAnimator>().AsSingle().WithArguments(PaysCoins);
    }

    protected override void BindFlights() => Container.BindInterfaces<GamePartItemPickAnimator>().AsSingle();

    protected override void BindMore() => Container.BindInterfaces<GamePartStage>().AsSingle();
}

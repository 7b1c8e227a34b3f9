namespace Code.Core.PvP;

/// <summary>The two ways into a match. Both are deaf while one of them is on its way.</summary>
public sealed class PvPMetaWindow(
    IPvPLevelLoader loader,
    IVibro vibro,
    IFlagProvider flags,
    ILocalization texts,
    Prefs prefs,
    Button pvpButton,
    Button aiButton
) : IInitializable, IDisposable
{
    public void Initialize()
    {
        pvpButton.Clicked += PlayRival;
        aiButton.Clicked += PlayComputer;
    }

    public void Dispose()
    {
        loader.Cancel -= OnCancel;
        Unsubscribe();
    }

    void PlayRival() => Play(null, withAI: false);

    void PlayComputer() =>
        Play(
            new()
            {
                NickName = texts.GetLocalizedString(Path.AIProfile.NamePath) ?? Path.AIProfile.NameDefault,
                Country = flags.GetFlag(Path.AIProfile.Flag),
                Icon = Path.AIProfile.Icon,
                Frame = Path.AIProfile.Frame,
                Win = prefs.GetPvPBotWin(),
            },
            withAI: true
        );

    void Play(ProfileData? opponent, bool withAI)
    {
        vibro.Play(HapticType.Light);
        Unsubscribe();
        loader.Cancel += OnCancel;
        loader.StartLevel(opponent, skipSearch: withAI, withAI, onBeforeLoad: null);
    }

    void OnCancel()
    {
        loader.Cancel -= OnCancel;
        Initialize();
    }

    void Unsubscribe()
    {
        pvpButton.Clicked -= PlayRival;
        aiButton.Clicked -= PlayComputer;
    }
}

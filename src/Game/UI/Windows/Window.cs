namespace Code.UI.Windows;

/// <summary>Every window by number. Numbers and names are saved and configured: they never change.</summary>
public enum Window
{
    None = 0,

    // Over everything
    Settings = 1,
    Spinner = 2,
    TouchBlocker = 3,
    ContentDownload = 4,

    // Dialogs
    NoInternetDialog = 1001,
    NoStorageDialog = 1002,
    SomethingWrongDialog = 1003,
    NoAdsDialog = 1006,
    CollectItemsDialog = 1008,
    ContentDataLoadFailedDialog = 1009,

    // In a level
    Win = 2001,
    Shop = 2002,
    Stamina = 2003,
    NoLifeCore = 2004,
    StateWin = 2006,
    StateLose = 2007,
    EmojiPick = 2008,
    WinPvP = 2009,
    LosePvP = 2010,
    PvPNoInternet = 2011,
    PvPReturn = 2012,
    WinWithCoin = 2013,
    StageComplete = 2014,
    NoLifeOnFirstLevelCore = 2015,
    NoTimeCore = 2016,
    AdBreak = 2017,
    LeaveLevel = 2018,

    // At home: tabs, bars and popups
    ProgressLockPopup = 3001,
    DevelopPopup = 3002,
    DailyLockPopup = 3003,
    QuizLockPopup = 3004,
    DailyTab = 3005,
    CalendarTab = 3006,
    ChallengeSelectorTab = 3007,
    DifferenceScrollTab = 3008,
    DifferencePlayTab = 3009,
    ChallengeTab = 3010,
    ChallengeScrollTab = 3011,
    QuizTab = 3012,
    HomeTab = 3013,
    ShopTab = 3014,
    ChristmasEvent = 3015,
    NavLockPopup = 3016,
    HomePhotoTab = 3017,
    ChallengeGroupTab = 3018,
    ChallengeLevelTab = 3019,
    BubbleNavBar = 3020,
    FlatNavBar = 3021,
    CardTab = 3022,
    Spin = 3023,
    DailyReward = 3024,
    SpinRewardGiver = 3025,
    Passport = 3026,
    SearchPlayer = 3027,
    PvPPlayTab = 3028,
    PvPGameRequest = 3029,
    ModeChoose = 3030,
    ValentineEvent = 3031,

    // Introductions
    TutorialFocusComplete = 4001,
    TutorialPlay = 4002,
    TutorialDailyFirst = 4003,
    TutorialDailySecond = 4004,
    TutorialQuizFirst = 4005,
    TutorialQuizSecond = 4006,
    StaminaAbout = 4007,
    StaminaLevel = 4008,
    PvPIntro = 4009,
    ModeIntroView = 4010,
    LifeDescribe = 4011,
    ProfileHighlight = 4012,
    DoubleIntro = 4013,
    BWIntro = 4014,
    TimeDescribe = 4015,
    IntroDouble = 4016,
    IntroBW = 4017,
    CompleteDouble = 4018,
    CompleteBW = 4019,

    // The shop
    OfferInfoPopup = 5001,

    // Quiz
    QuizWin = 6001,
    QuizLose = 6002,

    // Differences
    DifferenceNoLife = 7001,
}

namespace Code.Legacy.Data;

/// <summary>The numbers that old releases had for levels. The names have become the levels' identifiers.</summary>
enum LevelName
{
    None,
    Pandawood,
    Zoo,
    Winter,
    Hallowen,
    France,
    Beatch,
    Arizona,
    California,
    Washington,
    Montana,
    BigArizona,
    MiniArizona,
    BigCalifornia,
    Nevada,
    DailyNone = 1000000,
    DailyTaxi,
    DailyPark,
    DailyStreet,
    DailyZoo,
    DailyWoman,
    DailyFrance,
    MEGA_BULLSHIT,
    ULTRA_BULLSHIT,
    ULTRA_MEGA_BULLSHIT,
    MEGA_ULTRA_BULLSHIT,
}

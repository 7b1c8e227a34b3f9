namespace Code.Data;

/// <summary>The order that old releases played without remembering it. Its names are UIDs and IDs alike.</summary>
static class OldProgression
{
    const string Names = """
        Nevada Oregon Washington Montana Wyoming Utah Colorado Oklahoma NewMexico Texas Nebraska Kansas Louisiana
        Georgia Minnesota WestVirginia Alabama Mississippi NewYork NorthDakota Arkansas Wisconsin Missouri Arizona
        LasVegas California Idaho NorthCarolina Virginia Delaware Maine Kentucky SouthDakota Iowa Michigan Pennsylvania
        RhodeIsland Ohio Connecticut Illinois Hawaii Tennessee NewHampshire Florida Indiana SouthCarolina Vermont
        NewJersey Massachusetts Maryland Alaska Paris Mexico Berlin India Japan Brazilia Rome London Dubai Singapore
        Vatican Minsk Moscow Jerusalem Madrid Thailand HongKong Kyiv Cyprus Beijing Amsterdam Milan Vienna Ottawa Seoul
        Dublin Athens TelAviv Warsawa Lisbon Sydney MiddleAgeLondon MiddleAgeBerlin MiddleAgeParis MiddleAgeVatican
        MiddleAgeMoscow MiddleAgeMinsk MiddleAgeKyiv ApocalypseBerlin ApocalypseDubai ApocalypseElinois
        ApocalypseMichigan ApocalypseVatican ApocalypseWisconsin Hallowen Zoo Fake_Arizona Fake_California Fake_Nevada
        Fake_Oregon Fake_Washington Fake_Montana Fake_Wyoming Fake_Utah Fake_Colorado Fake_Oklahoma Fake_NewMexico
        Fake_Texas Fake_Nebraska Fake_Kansas Fake_Louisiana Fake_Georgia Fake_Minnesota Fake_WestVirginia Fake_Alabama
        Fake_Mississippi Fake_NewYork Fake_NorthDakota Fake_Mexico Fake_Arkansas Fake_Wisconsin Fake_Missouri Fake_Idaho
        Fake_NorthCarolina Fake_India Fake_Hallowen
        """;

    public static ProgressionPersistentData Create()
    {
        List<string> levels = [.. Names.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries)];
        return new()
        {
            Progression = levels,
            ProgressionIds = levels,
            OriginalProgression = levels,
        };
    }
}

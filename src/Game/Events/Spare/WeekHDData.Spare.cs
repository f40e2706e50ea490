namespace Game.Events;

partial class WeekHDData
{
    /// <summary>For developers: takes the next day's bosses.</summary>
    public void testRefreshStage(EducationData mainData)
    {
        cycle.stage.testNextId();
        TakeStage(mainData);
    }

    /// <summary>For developers: draws other offers.</summary>
    public void testRefreshStore()
    {
        curStoreData?.testRefresh();
        curWeekStoreData?.testRefresh();
        TellOffers();
    }
}

namespace Game.State;

partial class EducationData
{
    public SummerHDData? summerHDData => SummerHDDataHandler.Instance.dataRoot;

    private void startSummerHD()
    {
        if (summerHDData != null)
            CatchUpDailyTasks(summerHDData);
    }
}

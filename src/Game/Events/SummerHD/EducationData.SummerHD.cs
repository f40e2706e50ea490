namespace Game.State;

partial class EducationData
{
    public SummerHDData? summerHDData => SummerHDDataHandler.Instance.dataRoot;

    /// <summary>After <see cref="startTask"/>.</summary>
    private void startSummerHD()
    {
        if (summerHDData != null)
            CatchUpDailyTasks(summerHDData);
    }
}

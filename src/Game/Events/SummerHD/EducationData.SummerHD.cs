namespace Game.State;

partial class EducationData
{
    public SummerHDData? summerHDData => SummerHDDataHandler.Instance.dataRoot;

    /// <summary>After <see cref="startTask"/>.</summary>
    private void startSummerHD()
    {
        if (summerHDData is { isOpen: true } fair) // else a letter would bring him what he has done after the end
            CatchUpDailyTasks(fair);
    }
}

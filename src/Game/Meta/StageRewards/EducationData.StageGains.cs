namespace Game.State;

/// <summary>What a stage of the main line is worth, and where it goes.</summary>
// TODO: honor
partial class EducationData
{
    public double getHonorRewardByStage(int stageIndex) => 0;

    public double getHonorRewardByStageWithSpecTask(int stageIndex) => 0;

    public double getBattleGoldRewardByStage(int stageIndex) => 50;

    /// <summary>In this stretch of the day.</summary>
    public double curCollectedHonor => 0;

    /// <returns>What was really added: there is a limit for each stage.</returns>
    public double addStageHonor(double count) => 0;
}

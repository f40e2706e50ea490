namespace Game.State;

/// <summary>What a stage of the main line is worth, and where it goes.</summary>
partial class EducationData
{
    public double getBattleGoldRewardByStage(int stageIndex) => 50;
}

namespace Game.State;

/// <summary>The battle gold that a stage gives.</summary>
partial class EducationData
{
    public double getBattleGoldRewardByStage(int stageIndex) => 50;
}

namespace Game.Battle;

/// <summary>The trial of an event.</summary>
// TODO: stages - trials
public partial class HDTrialStageObject : TrialStageObject
{
    public SimpleRewardListConfig getHDTrialReward() => getReward(true);
}

namespace Game.Meta;

/// <summary>What the stages of the main line give once.</summary>
public sealed class StageRewardDataHandler : SimpleDataHandler<StageRewardConfigRoot, StageRewardDataRoot, StageRewardDataHandler>
{
    public override string module => "stageReward";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

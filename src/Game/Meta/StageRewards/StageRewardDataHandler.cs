namespace Game.Meta;

/// <summary>Loads and holds the one-time rewards of the main stages.</summary>
public sealed class StageRewardDataHandler : SimpleDataHandler<StageRewardConfigRoot, StageRewardDataRoot, StageRewardDataHandler>
{
    public override string module => "stageReward";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

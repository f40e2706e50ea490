using Game.Data;

namespace Game.Meta.Rewards;

/// <summary>What the stages of the main line give once.</summary>
public sealed class StageRewardDataHandler : SimpleDataHandler<StageRewardConfigRoot, StageRewardDataRoot, StageRewardDataHandler>
{
    public override string module => "stageReward";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: stage rewards
public sealed class StageRewardConfigRoot : SimpleConfigRoot<StageRewardConfig>;

public sealed class StageRewardDataRoot : UnitSimpleData<StageRewardConfigRoot>;

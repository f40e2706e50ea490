namespace Game.Meta;

/// <summary>Whether the player has claimed a one-time stage reward.</summary>
public sealed partial class StageRewardData : UnitSimpleData<StageRewardConfig>
{
    [Saved] public bool claimed { get; private set; }

    /// <summary>The player's stage when the reward was offered to him.</summary>
    public int claimStage { get; set; }

    public void claim() => claimed = true;

    public bool checkStageMatch(int stage) => stage >= config.stageId && (!config.stageRange || stage <= config.maxStage);
}

namespace Game.Meta;

/// <summary>Whether the player has claimed a one-time stage reward.</summary>
public sealed class StageRewardData : UnitSimpleData<StageRewardConfig>
{
    public bool claimed { get; private set; }

    /// <summary>The player's stage when the reward was offered to him.</summary>
    public int claimStage { get; set; }

    public void claim() => claimed = true;

    public void testUnClaim() => claimed = false;

    public bool checkStageMatch(int stage) => stage >= config.stageId && (!config.stageRange || stage <= config.maxStage);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("claimed", claimed);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        claimed = parameters.boolValue("claimed");
    }
}

namespace Game.Meta;

/// <summary>Whether the player got what a stage gives once.</summary>
public sealed class StageRewardData : UnitSimpleData<StageRewardConfig>
{
    public bool claimed { get; private set; }

    /// <summary>Where he was when it was offered to him.</summary>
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

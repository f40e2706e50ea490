namespace Game.Battle;

/// <summary>How often the player has seen a hint.</summary>
public sealed class BattleTipData : UnitSimpleData<BattleTipConfig>
{
    public int viewCount { get; set; }

    public void view() => viewCount++;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("viewCount", viewCount);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved) => viewCount = saved.intValue("viewCount");
}

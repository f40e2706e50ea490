using Messages;

namespace Game.Social;

/// <summary>The player's own entry on a main board.</summary>
public sealed partial class RankSelfData : BoardEntry<RankConfig>
{
    public const int NoPeriod = -1;

    /// <summary>The reward of a finished period for his place; <c>rewards</c> is for his tier.</summary>
    public SimpleRewardListConfig rewards1 { get; set; } = [];

    // The arena's theme in this period.
    [Saved] public int pttId { get; set; }

    [Saved] public int pttPeriod { get; set; }

    [Saved] public int pttDeadline { get; set; }

    /// <summary>Copies an ended period. Status and rewards are kept.</summary>
    public void TakeOver(RankSelfData ended)
    {
        (no, count, deadline, period, text) = (ended.no, ended.count, ended.deadline, ended.period, ended.text);
        (pttId, pttPeriod, pttDeadline) = (ended.pttId, ended.pttPeriod, ended.pttDeadline);
        addEquipment(ended.equipments);
    }

    public override RankSetQuery ToQuery()
    {
        var query = base.ToQuery();
        (query.Type, query.Period) = (config.type, period);
        return query;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setReward("reward1", rewards1);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        period = NoPeriod;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        rewards1 = new SimpleRewardListConfig(parameters.dictionaryValue("reward1"));
    }
}

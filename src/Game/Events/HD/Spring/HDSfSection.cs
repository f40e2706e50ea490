namespace Game.Events;

/// <summary>Crackers that cost a point each. Every one holds a reward and a word, and four words complete a saying.</summary>
public sealed class HDSfSection : HDSection
{
    public override string Module => HDModule.SpringFestival;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters) =>
        config.ReadSpringFestival(parameters.dictionaryValue(Module));

    public override void Load(HDContentData content, Dictionary<string, object?>? saved)
    {
        if (!content.config.containSf)
            return;

        content.sfPhaseData = content.LoadTable<HDSfPhaseConfig, HDSfPhaseData>(saved, "sfpd", content.config.sfPhase);
        content.sfDrawReward =
            content.LoadTable<HDSfDrawRewardConfig, HDSfDrawRewardData>(saved, "sfdr", content.config.sfDrawReward);
        content.hasStartSf = saved.boolValue("hadStartSf");
        content.sfRewardPool =
            Pick(content.sfDrawReward, saved.intListValue("sfrp"), static id => Log.Error($"找不到春节活动奖励{id}"));
        content.sfActivePhase =
            Pick(content.sfPhaseData, saved.intListValue("sfap"), static id => Log.Error($"找不到春节活动短语{id}"));
    }

    public override void Bind(HDContentData content)
    {
        foreach (var phase in content.sfPhaseData.Values)
            phase.parent = content;
        content.sfDrawRewardList.ForEach(cracker => cracker.parent = content);
        content.startSpringFestival();
    }

    public override void Save(HDContentData content)
    {
        if (!content.config.containSf)
            return;

        content.cacheData["sfrp"] = content.sfRewardPool.ConvertAll<object?>(static cracker => cracker.id);
        content.cacheData["sfap"] = content.sfActivePhase.ConvertAll<object?>(static phase => phase.id);
        content.cacheData["hadStartSf"] = content.hasStartSf;
    }

    public override void Reset(HDContentData content, int maxStage) => content.resetSpringFestival();

    public override IEnumerable<IGoal> Goals(HDContentData content) => content.sfActivePhase;

    public override string? WhyNoMorePoints(HDContentData content) =>
        content.config.containSf && content.parent.hdPoint >= content.sfRewardPool.Count ? "你的火柴已经足够兑换所有奖励了！" : null;

    public override string TabKey(HDContentData content) => content.redPointSfTabKey;

    public override void Watch(HDBadges badges, HDContentData content)
    {
        var tab = badges.Add(TabKey(content), under: content.redPointKey)
            .Dot(() => content.sfActivePhase.Exists(static phase => phase.IsReady)
                || content.sfRewardPool.Count > 0 && content.parent.hdPoint > 0)
            .On(content.parent, (it, rule) => it.changeCountAction += rule.Check);
        content.sfActivePhase.ForEach(phase => tab.On(phase, (it, rule) =>
        {
            it.unlockEvent += rule.Check;
            it.claimEvent += rule.Check;
        }));
    }

    public override EventPage? MakePage(HDData data) => PageNamed(data, nameof(HDUI.HDSfRewardNode));

    private static List<T> Pick<T>(Dictionary<int, T> table, List<int>? ids, Action<int> notFound)
    {
        List<T> found = [];
        foreach (var id in ids?.Distinct() ?? [])
        {
            if (table.TryGetValue(id, out var row))
                found.Add(row);
            else
                notFound(id);
        }

        return found;
    }
}

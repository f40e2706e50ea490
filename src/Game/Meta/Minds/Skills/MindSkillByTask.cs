using static Game.Meta.MindSkillByTaskWithResourceType;

namespace Game.Meta;

/// <summary>An inner art that counts something the player does.</summary>
public abstract class MindSkillByTask(string? propertyType) : MindSkillByProperty(propertyType)
{
    protected CalObject Counter => mindData.calObj!;

    /// <summary>Reports to the art's task. For each step that this completes, <c>completeTask</c> runs before it returns.</summary>
    /// <param name="amount">The amount, for counters that add up to a threshold.</param>
    /// <returns>Whether the report was counted.</returns>
    protected bool statTask(int amount = 1)
    {
        if (Counter.cal != Cal.MoreThenRefresh)
            return Report(amount);

        // The counter begins again at 0 after each step, so each gets a report of its own.
        var isCounted = true;
        while (amount > 0 && isCounted)
        {
            var part = Math.Clamp((int)(Counter.index - Counter.count2), 1, amount);
            isCounted = Report(part);
            amount -= part;
        }

        return isCounted;

        bool Report(int part) => mainData.statMind(mindData, new TaskParameters { cnt2 = part });
    }
}

/// <summary>An inner art that gives a resource for what it counts.</summary>
public abstract class MindSkillByTaskWithResource(MindPay pay) : MindSkillByTask(pay.Property)
{
    public int resourceId => pay.Resource;

    protected virtual MindSkillByTaskWithResourceType resourceFuncType => pay.How;

    /// <summary>The reward to which an extra list is added.</summary>
    protected SimpleRewardListConfig? claimRewardListConfig { get; set; }

    private MindConfig Config => mindData.config;

    private int resourceCount => pay.Ranged ? Config.getRangeInt((int)mindData.max) : mindData.count > 0 ? mindData.count : Config.aCount;

    private float resourceRate => pay.Ranged ? Config.getRangeFloat(mindData.max) : mindData.rate > 0 ? mindData.rate : Config.aRate;

    /// <summary>Gives the resource if the counter accepts the report.</summary>
    protected void addResourceWithStatTask(SimpleRewardListConfig? con)
    {
        if (statTask())
            addResourceWithoutStatTask(con);
    }

    protected void addResourceWithoutStatTask(SimpleRewardListConfig? con)
    {
        if (!pay.ByChance || RandomSync.CCRANDOM_0_1 <= Config.aProbability)
            addResource(con);
    }

    /// <summary>Lists this art on a trial's screen as raising its reward, unless the task is complete for now.</summary>
    protected void ListAsSource(List<SimpleRewardSource>? sources)
    {
        if (!mindData.complete && !mindData.completeOnce)
            sources?.Add(new SimpleRewardSource { mindData = mindData });
    }

    private void addResource(SimpleRewardListConfig? con)
    {
        var (amount, rate) = (resourceCount, resourceRate);
        var source = new SimpleRewardSource { mindData = mindData, rid = resourceId, range = pay.Ranged };
        if (resourceFuncType == ExtraRate)
            (source.rate, source.rateType) = (rate, pay.Ranged && Config.rangeCountType != "float" ? null : "float");
        else
            source.count = amount;

        switch (resourceFuncType)
        {
            case Count:
                con?.addResource2(resourceId, amount, tag, source);
                break;
            case ExtraRate:
                con?.addExtraResourceByRate(resourceId, tag, rate, source);
                break;
            case ExtraCount:
                con?.addExtraResourceByCount(resourceId, tag, amount, source);
                break;
            case MindSkillByTaskWithResourceType.Window:
                addResourceByWindow(resourceId, amount, source);
                break;
            case ExtraReward when claimRewardListConfig is { } claimed:
                var earlier = claimed.getExtraRewardByCategory(ExtraRewardCategory.Mind);
                var extra = earlier ?? (claimed.getFinalExtraReward().extraReward = new() { rewardCategory = ExtraRewardCategory.Mind });
                extra.addResource(resourceId, amount, source);
                extra.rewardDesc = earlier == null ? rewardDesc(amount) : null; // it tells of one payment
                break;
        }
    }
}

/// <summary>An inner art that gives its resource for each completed step of its task, not for each report.</summary>
public abstract class MindSkillByTaskCompleteWithResource(MindPay pay) : MindSkillByTaskWithResource(pay)
{
    private SimpleRewardListConfig? con;

    /// <summary>Reports to the task. If that completes a step, its resource goes into <paramref name="reward"/>.</summary>
    protected void CountInto(SimpleRewardListConfig reward, int amount = 1)
    {
        con = reward;
        statTask(amount);
        con = null;
    }

    /// <param name="format">{0} is the size of a step, {1} the art's name.</param>
    protected string DescribeStep(string format) => LocalizedUtils.Format(format, Counter.index, mindData.name);

    protected override void completeTask(bool once, bool final) => addResourceWithoutStatTask(con);
}

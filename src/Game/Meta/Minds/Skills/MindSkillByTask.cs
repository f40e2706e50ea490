using static Game.Meta.MindSkillByTaskWithResourceType;

namespace Game.Meta;

/// <summary>An inner art that counts something the player does.</summary>
public abstract class MindSkillByTask(string? propertyType) : MindSkillByProperty(propertyType)
{
    protected CalObject Counter => mindData.calObj!;

    /// <summary>A step that this completes is reported to <c>completeTask</c> before it returns.</summary>
    /// <param name="amount">For counters that add up to a threshold.</param>
    /// <returns>Whether it was counted.</returns>
    protected bool statTask(int amount = 1) => mainData.statMind(mindData, new TaskParameters { cnt2 = amount });
}

/// <summary>An inner art that pays a resource for what it counts.</summary>
public abstract class MindSkillByTaskWithResource(MindPay pay) : MindSkillByTask(pay.Property)
{
    public int resourceId => pay.Resource;

    protected virtual int resourceFuncType => pay.How;

    /// <summary>The reward under which an extra reward goes.</summary>
    protected SimpleRewardListConfig? claimRewardListConfig { get; set; }

    private MindConfig Config => mindData.config;

    private int resourceCount => pay.Ranged ? Config.getRangeInt((int)mindData.max) : mindData.count > 0 ? mindData.count : Config.aCount;

    private float resourceRate => pay.Ranged ? Config.getRangeFloat(mindData.max) : mindData.rate > 0 ? mindData.rate : Config.aRate;

    /// <summary>Pays if the counter takes the report.</summary>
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

    /// <summary>Tells a trial's screen that this art adds to its reward, unless the task is done for now.</summary>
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
                var extra = claimed.getExtraRewardByCategory(ExtraRewardCategory.Mind)
                    ?? (claimed.getFinalExtraReward().extraReward = new() { rewardCategory = ExtraRewardCategory.Mind });
                extra.addResource(resourceId, amount, source);
                extra.rewardDesc = rewardDesc(amount);
                break;
        }
    }
}

/// <summary>An inner art that pays each time its task finishes a step, not for every report.</summary>
public abstract class MindSkillByTaskCompleteWithResource(MindPay pay) : MindSkillByTaskWithResource(pay)
{
    private SimpleRewardListConfig? con;

    /// <summary>Counts; a step that this completes is paid into <paramref name="reward"/>.</summary>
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

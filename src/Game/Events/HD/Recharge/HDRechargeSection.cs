/*
 * Connects the gem and the VIP rewards to an event: config, saved progress, goals, badges and
 * page. Load builds both tables with their lists and restores the ids of the counted orders; Save
 * writes those ids back. Both kinds share the life cycle of HDClaimData, and EducationData moves
 * their counts when the player buys something.
 */
namespace Game.Events;

/// <summary>Extra rewards for what the player buys while hd8 runs: by gem pack, and by VIP points.</summary>
public sealed class HDRechargeSection : HDSection
{
    public override string Module => HDModule.BWHD2;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters)
    {
        config.gemReward = parameters.objectDictValueByDict<HDGemRewardConfig>("gemReward");
        config.vipReward = parameters.objectDictValueByDict<HDVipRewardConfig>("vipReward");
    }

    public override void Load(HDContentData content, Dictionary<string, object?>? saved)
    {
        // The keys "gemrw" and "viprw" name the saved progress and must stay as they are for
        // existing saves to be found.
        content.gemReward = content.LoadTable<HDGemRewardConfig, HDGemRewardData>(saved, "gemrw", content.config.gemReward);
        content.vipReward = content.LoadTable<HDVipRewardConfig, HDVipRewardData>(saved, "viprw", content.config.vipReward);
        (content.gemRewardList, content.vipRewardList) = ([.. content.gemReward.Values], [.. content.vipReward.Values]);
        // The parent supplies the first part of each reward's badge key, so Watch can run only
        // after this.
        content.gemRewardList.ForEach(reward => reward.parent = content);
        content.vipRewardList.ForEach(reward => reward.parent = content);
        // A save without the list starts with an empty one.
        content.iapOrderIds = saved.intListValue("iapids") ?? [];
    }

    public override void Save(HDContentData content) => content.SaveOrderIds();

    public override void Reset(HDContentData content, int maxStage)
    {
        content.gemRewardList.ForEach(static reward => reward.reset());
        // A VIP reward that needs 0 points comes out of the reset claimable. A gem reward does
        // not: it needs more purchases than claims, and 0 < 0 is false.
        content.vipRewardList.ForEach(static reward => reward.reset());
    }

    public override IEnumerable<IGoal> Goals(HDContentData content) => [.. content.gemRewardList, .. content.vipRewardList];

    public override void Watch(HDBadges badges, HDContentData content)
    {
        // The badges form three levels: the page, its two tabs, and the rewards under their tab.
        // The tabs are added before the rewards that name them as parent.
        badges.Add(content.redPointGemRewardTabKey, under: TabKey(content));
        badges.Add(content.redPointVipRewardTabKey, under: TabKey(content));
        content.gemRewardList.ForEach(reward => reward.Watch(badges, content.redPointGemRewardTabKey));
        content.vipRewardList.ForEach(reward => reward.Watch(badges, content.redPointVipRewardTabKey));
    }

    public override EventPage? MakePage(HDData data) => PageNamed(data, "BW2HDTaskNode");
}

partial class HDContentConfig
{
    public Dictionary<int, HDGemRewardConfig> gemReward { get; internal set; } = [];

    public Dictionary<int, HDVipRewardConfig> vipReward { get; internal set; } = [];
}

partial class HDContentData
{
    public Dictionary<int, HDGemRewardData> gemReward { get; internal set; } = [];

    public Dictionary<int, HDVipRewardData> vipReward { get; internal set; } = [];

    /// <summary>
    /// This list and vipRewardList hold the same objects as the dictionaries, so a change through
    /// one shows in the other. Load replaces them together.
    /// </summary>
    public List<HDGemRewardData> gemRewardList { get; internal set; } = [];

    public List<HDVipRewardData> vipRewardList { get; internal set; } = [];

    /// <summary>The orders whose VIP points were counted.</summary>
    public List<int> iapOrderIds { get; internal set; } = [];

    /// <summary>
    /// Used both to register the tab's badge and to bind it on the page; the same goes for the VIP
    /// key below.
    /// </summary>
    public string redPointGemRewardTabKey => redPointKey + "GemRewardTab";

    public string redPointVipRewardTabKey => redPointKey + "VipRewardTab";

    /// <summary>
    /// iapOrderIds has no Saved attribute, so it is written by hand, under the key that Load reads.
    /// The cache gets a copy: ids added later are missing from it until the next call.
    /// </summary>
    internal void SaveOrderIds() => cacheData["iapids"] = iapOrderIds.Cast<object?>().ToList();
}

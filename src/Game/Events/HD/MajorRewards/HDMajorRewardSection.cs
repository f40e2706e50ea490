/*
 * Connects the ladder to the life of an event's content. Read takes the rungs from the
 * configuration, and Load joins them with the player's saved state and links each to its content.
 * Later changes of points unlock rungs, and a new run resets them. Watch gives each rung a badge
 * below that of the tab.
 */
namespace Game.Events;

/// <summary>A ladder of free rewards, climbed by all the points gained in a run.</summary>
public sealed class HDMajorRewardSection : HDSection
{
    public override string Module => HDModule.MajorReward;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters) =>
        config.majorRewards = parameters.objectDictValueByDict<HDMajorRewardConfig>("majorReward");

    public override void Load(HDContentData content, Dictionary<string, object?>? saved)
    {
        content.majorRewards =
            content.LoadTable<HDMajorRewardConfig, HDMajorRewardData>(saved, "majorReward", content.config.majorRewards);
        // Keeps the ascending id order of LoadTable. NextMajorReward takes the first match in this
        // list, so the points needed should rise with the id.
        content.majorRewardList = [.. content.majorRewards.Values];
        content.majorRewardList.ForEach(rung => rung.parent = content);
    }

    /// <summary>
    /// Needed for each new run, because unlock moves a rung only from None.
    /// </summary>
    public override void Reset(HDContentData content, int maxStage) => content.majorRewardList.ForEach(static rung => rung.reset());

    public override IEnumerable<IGoal> Goals(HDContentData content) => content.majorRewardList;

    /// <summary>
    /// Compares with the run's total, so spending points does not matter. A jump from 40 to 160
    /// unlocks rungs at 50, 100 and 150 together.
    /// </summary>
    public override void PointsChanged(HDContentData content) =>
        content.majorRewardList.ForEach(rung => rung.unlock(content.parent.totalHdPoint));

    public override string TabKey(HDContentData content) => content.redPointMajorRewardTabKey;

    public override void Watch(HDBadges badges, HDContentData content)
    {
        foreach (var rung in content.majorRewardList)
        {
            // IsReady turns true on unlocking and false on claiming, so the rule is checked again
            // after both.
            badges.Add(rung.redPointKey, under: TabKey(content)).Dot(() => rung.IsReady).On(rung, (it, rule) =>
            {
                it.unlockAction += rule.Check;
                it.claimFreeAction += rule.Check;
            });
        }
    }

    public override EventPage? MakePage(HDData data) => PageNamed(data, "HDMajorRewardNode");
}

partial class HDContentConfig
{
    public Dictionary<int, HDMajorRewardConfig> majorRewards { get; internal set; } = [];
}

partial class HDContentData
{
    public string redPointMajorRewardTabKey => redPointKey + "MajorRewardTab";

    public Dictionary<int, HDMajorRewardData> majorRewards { get; internal set; } = [];

    public List<HDMajorRewardData> majorRewardList { get; internal set; } = [];

    /// <summary>The first rung above the player's total; null at the top.</summary>
    public HDMajorRewardData? NextMajorReward => majorRewardList.Find(rung => rung.config.hdPoint > parent.totalHdPoint);
}

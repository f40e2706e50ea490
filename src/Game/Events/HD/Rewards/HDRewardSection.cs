/*
 * Adds a point shop to an event's content, together with the parts of the config and data classes
 * that hold its goods. Read takes the goods from the parameters, and Load joins them with the
 * saved state. Bind, Reset and Watch walk the list that Load builds, so Load has to come first.
 */
namespace Game.Events;

/// <summary>A shop for the event's points.</summary>
public sealed class HDRewardSection : HDSection
{
    public override string Module => HDModule.Reward;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters) =>
        config.rewards = parameters.objectDictValueByDict<HDRewardConfig>("reward");

    public override void Load(HDContentData content, Dictionary<string, object?>? saved)
    {
        content.rewards = content.LoadTable<HDRewardConfig, HDRewardData>(saved, "reward", content.config.rewards);
        // The list holds the same objects as the dictionary, so a purchase made through one is
        // seen through the other.
        content.rewardList = [.. content.rewards.Values];
    }

    public override void Bind(HDContentData content) =>
        content.rewardList.ForEach(reward => reward.BelongTo(content.parent, content.redPointKey));

    public override void Reset(HDContentData content, int maxStage) => content.rewardList.ForEach(static reward => reward.reset());

    /// <summary>
    /// Needs hdDataRoot to be set. Each event sells out at its own start, not when this method
    /// runs.
    /// </summary>
    public override void Start(EducationData hub, Scope scope) =>
        hub.hdDataRoot!.dataList.ForEach(data => scope.Listen(data, it => it.startAction += _ => data.SellOutWhatHeOwns(hub)));

    public override void PointsChanged(HDContentData content) => content.parent.updateRewardViewStatus();

    public override void Watch(HDBadges badges, HDContentData content)
    {
        // Each reward has a badge of its own below the tab; reward 3 uses the content's key
        // followed by "Reward3".
        foreach (var reward in content.rewardList)
            badges.Add(reward.redPointKey, under: TabKey(content)).LitBy(reward);
    }

    public override EventPage? MakePage(HDData data) => PageNamed(data, "HDRewardNode");
}

partial class HDContentConfig
{
    public Dictionary<int, HDRewardConfig> rewards { get; internal set; } = [];
}

partial class HDContentData
{
    public Dictionary<int, HDRewardData> rewards { get; internal set; } = [];

    public List<HDRewardData> rewardList { get; internal set; } = [];

    public List<HDRewardData> normalRewardList => rewardList.FindAll(static reward => !reward.config.isSpecial);

    public List<HDRewardData> specialRewardList => rewardList.FindAll(static reward => reward.config.isSpecial);
}

partial class HDData : IPointShop
{
    /// <summary>
    /// Empty while the event has no current content, so callers need no null check.
    /// </summary>
    public IReadOnlyList<HDRewardData> Goods => currData?.rewardList ?? (IReadOnlyList<HDRewardData>)[];
}

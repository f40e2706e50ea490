/*
 * Runs a board on which each opened slot uses up one prize of the run. Read builds prizes and
 * slots from the parameters, and Load restores which slot holds which prize. The pool of prizes
 * left is worked out from their status, so Load, Reset and each draw must keep slots and statuses
 * in step. Badge and point limit both read that pool.
 */
namespace Game.Events;

/// <summary>A board of closed slots. A point opens one, and every prize comes once in a run.</summary>
public sealed class HDRouletteSection : HDSection
{
    public override string Module => HDModule.Roulette;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters)
    {
        config.rouletteItems = parameters.objectDictValueByDict<HDRouletteItemConfig>("roulette");
        // Without a slot count there is one slot for each prize: 8 prizes give slots 1 to 8. A
        // count of zero gives no slots, and then containsRoulette falls back to false.
        var count = parameters.intValue("rouletteSlotCount", config.rouletteItems.Count);
        config.slots = Enumerable.Range(1, count).ToDictionary(static id => id, static id => HDRouletteSlotConfig.Of(id));
        config.containsRouletee = parameters.boolValue("containsRoulette", count != 0);
    }

    public override void Load(HDContentData content, Dictionary<string, object?>? saved)
    {
        content.rouleteeSlots = content.LoadTable<HDRouletteSlotConfig, HDRouletteSlotData>(saved, "rs", content.config.slots);
        content.rouletteItems = content.LoadTable<HDRouletteItemConfig, HDRouletteItemData>(saved, "ri", content.config.rouletteItems);
        (content.rouletteSlotList, content.rouletteItemList) = ([.. content.rouleteeSlots.Values], [.. content.rouletteItems.Values]);
        // The saved item id of a slot decides which prizes count as drawn. An id that matches no
        // prize leaves the slot closed. updateItemByInit is used because updateItem would raise
        // the event and replace the rewards kept in the slot.
        foreach (var slot in content.rouletteSlotList)
        {
            slot.updateItemByInit(content.rouletteItems.GetValueOrDefault(slot.itemId));
            slot.item?.status = HDRouletteItemStatus.Unlocked;
        }
    }

    public override void Reset(HDContentData content, int maxStage)
    {
        // Prizes are locked before the slots are closed, since closing a slot raises
        // updateItemEvent and the badge then counts the pool. The null reward makes a slot on show
        // redraw itself instead of presenting a prize.
        content.rouletteItemList.ForEach(static item => item.status = HDRouletteItemStatus.Locked);
        content.rouletteSlotList.ForEach(static slot => slot.updateItem(null, null));
    }

    /// <summary>Lets the prizes grow that are configured for several stages.</summary>
    public override void StageChanged(HDData data)
    {
        // Goes through the contents of the whole config list, not just the current one.
        foreach (var prize in data.config.configList.SelectMany(static content => content.rouletteItems.Values))
            prize.reward.rewardList.ForEach(reward => reward.updateFinalCountByStage(data.rewardChapterStage));
    }

    /// <summary>
    /// A draw costs one point, so with 6 prizes left the text appears from 6 points on, while 5
    /// points give null.
    /// </summary>
    public override string? WhyNoMorePoints(HDContentData content) =>
        content.config.containsRouletee && content.parent.hdPoint >= content.roulettePoolList.Count ? "你的宝匣钥匙已经足够兑换所有奖励了！" : null;

    public override string TabKey(HDContentData content) => content.redPointRouletteTabKey;

    public override void Watch(HDBadges badges, HDContentData content)
    {
        var tab = badges.Add(TabKey(content), under: content.redPointKey)
            .Dot(() => content.parent.hdPoint > 0 && content.roulettePoolList.Count > 0)
            .On(content.parent, (it, rule) => it.changeCountAction += rule.Check);
        // A draw takes the point first and shrinks the pool afterwards, so the badge must listen
        // to the slots too; the point event alone would leave it checked against the old pool.
        content.rouletteSlotList.ForEach(slot => tab.On(slot, (it, rule) => it.updateItemEvent += rule.Check));
    }

    /// <summary>
    /// The type number picks the page class, such as HDRouletteNode2 for 2.
    /// </summary>
    public override EventPage? MakePage(HDData data) => PageNamed(data, $"HDRouletteNode{data.appearance.rouletteNodeType}");
}

partial class HDContentConfig
{
    public Dictionary<int, HDRouletteItemConfig> rouletteItems { get; internal set; } = [];

    public Dictionary<int, HDRouletteSlotConfig> slots { get; internal set; } = [];

    public bool containsRouletee { get; internal set; }
}

partial class HDContentData
{
    public string redPointRouletteTabKey => redPointKey + "RouletteTab";

    public Dictionary<int, HDRouletteSlotData> rouleteeSlots { get; internal set; } = [];

    public Dictionary<int, HDRouletteItemData> rouletteItems { get; internal set; } = [];

    public List<HDRouletteSlotData> rouletteSlotList { get; internal set; } = [];

    public List<HDRouletteItemData> rouletteItemList { get; internal set; } = [];

    /// <summary>The prizes that can still be drawn, as a new list.</summary>
    public List<HDRouletteItemData> roulettePoolList => rouletteItemList.FindAll(static item => item.status == HDRouletteItemStatus.Locked);
}

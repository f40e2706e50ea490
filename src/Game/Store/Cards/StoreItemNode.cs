/*
 * Adds three things to the common card: the ability of a single piece of equipment, a second price
 * at twice the current one, and a remaining count for more kinds of limit. The base class drives
 * it, calling the overridden steps during reload and after events.
 */
using EducationUI;

namespace StoreUI;

/// <summary>A small item on a shelf. A tap anywhere on it buys.</summary>
public partial class StoreItemNode : BaseStoreItemNode
{
    public override void reload(EducationNode educationNode, StoreItemData itemData)
    {
        // Must come first: it renews the scope that the listener below is added to, and sets
        // educationData.
        base.reload(educationNode, itemData);
        var ability = itemData.reward is { count: 1 } goods
            && goods[0] is { rewardType: SimpleRewardType.Equipment or SimpleRewardType.EquipmentChip } piece
                ? LocalizedUtils.StringForKey(piece.equipmentData?.config.caps.FirstOrDefault()?.keyZh)
                : null;
        showCapDesc.SelectedIndex = string.IsNullOrEmpty(ability) ? 0 : 1;
        capDescLabel.Text = $"[{ability}]";
        // A lucky box takes its name from the player's stage, so a new highest stage redraws the
        // reward.
        if (itemData.reward.FirstOrDefault() is { rewardType: SimpleRewardType.LuckyBox })
            Scope.Listen(educationData.chapterData, it => it.maxStageChangeEvent += reloadReward);
    }

    protected override void registClickEvent() => Clicked.Add(onClickAction);

    protected override void reloadCostView()
    {
        base.reloadCostView();
        originCostLabel.Text = StoreCounter.PriceText(educationData, curCost, finalResourceCost * 2);
    }

    /// <summary>
    /// Shows the remaining count for a limit of 1 too, where the base requires more than 1. A
    /// sold-out LimitCount goes to the base, which returns null, so the description appears.
    /// </summary>
    protected override string? LimitText(StoreItemLimitData limit) =>
        limit is { config.type: StoreItemLimitType.Cooldown, count: > 0 }
            or { config.type: StoreItemLimitType.LimitCount, count: > 0, inCooldown: false }
            ? Remaining(limit)
            : base.LimitText(limit);
}

/// <summary>An item with the transition "ani", which turns it round at a refresh.</summary>
public sealed partial class StoreItemRefreshNode : StoreItemNode;

/*
 * Fills an event's shop page with one card per item on sale. Each card draws its fixed parts once
 * per reload, then refreshes its counter and states whenever the event's points change. A tap
 * leads to HDPurchaseWindow, but only if CanBuyOrTell agrees.
 */
using CommonUI;
using EducationUI;

namespace HDUI;

/// <summary>The page of an event's point shop.</summary>
public sealed partial class HDRewardNode : EventPage<IPointShop>
{
    protected override void Show() => rewardList.Fill(
        Event.Goods, (HDRewardCellNode cell, HDRewardData reward) => cell.reload(educationNode, Event, reward));

    // Also called when the player leaves the page: points may have arrived while he was looking.
    protected override void OnSelected(bool isSelected) => educationData.viewHdRewardStatus(Event);
}

/// <summary>The card of one of the shop's goods.</summary>
public sealed partial class HDRewardCellNode
{
    public void reload(EducationNode mainNode, IPointShop hdData, HDRewardData rewardData)
    {
        // Comes before the subscriptions below, which belong to the renewed scope.
        Scope.Renew(mainNode);
        var config = rewardData.config;
        stall.Icon = $"ui://HDUI/Stall{hdData.appearance.bannerBg}";
        isSpecial.SelectedIndex = config.isSpecial ? 1 : 0;
        rewardListNode.FillRewards(config.free);
        if (rewardListNode.GetItem(0) is ItemNode ware)
            ware.FollowName(Scope, () => nameLabel.Text = ware.nameLabel.Text);
        (btn.Icon, btn.Text) = (Resource.getResourceIcon(hdData.resourceType), $"{config.cost}");
        // A purchase raises the bought count before it removes the points, so a redraw caused by
        // the points already sees the new count.
        Scope.Listen(hdData, it => it.changeCountAction += _ => reloadView());
        Scope.On(btn.Clicked, () =>
        {
            if (HDPurchaseWindow.CanBuyOrTell(mainNode, rewardData))
                PopupManager.Instance.ShowWindow(new HDPurchaseWindow(rewardData));
        });
        reloadView();

        void reloadView()
        {
            // A limit of 5 with 3 bought shows 2 of 5, what is left; goods without a limit show
            // the number bought.
            countLabel.Text = config.count == -1
                ? LocalizedUtils.Format("已兑换{0}次", rewardData.count)
                : LocalizedUtils.Format("可兑换{0}/{1}次", config.count - rewardData.count, config.count);
            isSoldOut.SelectedIndex = rewardData.reachMaxCount ? 1 : 0;
            // Sold-out goods don't count as affordable, however many points the player holds.
            isEnough.SelectedIndex = hdData.hdPoint >= config.cost && !rewardData.reachMaxCount ? 1 : 0;
        }
    }
}

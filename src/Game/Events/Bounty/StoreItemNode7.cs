/*
 * Keeps the bounty's store card in step with bountyDataRoot: one reward cell per row, a price or
 * claim caption, and whether the card shows at all. reload subscribes to payment, unlocking and
 * each row's claim, so a change made elsewhere reaches the card. A tap buys nothing here; it opens
 * BountyWindow, whatever the caption says.
 */
using EducationUI;

namespace StoreUI;

/// <summary>The bounty's card in the store. Its store item is only a placeholder: the card opens the bounty's window.</summary>
public sealed partial class StoreItemNode7 : BaseStoreItemNode
{
    public override void reload(EducationNode educationNode, StoreItemData itemData)
    {
        base.reload(educationNode, itemData);
        Scope.BindBadge(RedPointKey.bounty, mark.badge);
        Scope.Listen(educationData, it => it.paidBountyEvent += _ => reloadCost());
        Scope.BindUnlock(educationData.unlockSystemDataRoot.bountyUnlockData, _ => reloadCost());
        foreach (var row in educationData.bountyDataRoot.dataList)
        {
            Scope.Listen(row, it => it.claimAction += _ =>
            {
                // A claim changes the row's mark and, if it was the last one, whether the card
                // still has a reason to show.
                reloadReward();
                reloadCost();
            });
        }
    }

    protected override void reloadReward() => itemList.Fill(
        educationData.bountyDataRoot.dataList, (CommonUI.ItemNode1 cell, BountyData row) =>
        {
            cell.reload(row.config.reward[0]);
            cell.isClaimed.SelectedIndex = row.status == BountyStatus.Claim ? 1 : 0;
        });

    protected override void reloadCostView()
    {
        var bounty = educationData.bountyDataRoot;
        valueLabel.Visible = vipCountLabel.Visible = !bounty.paid;
        vipCountLabel.Text = $"+{bounty.config.paidReward.VipPoints}";
        openBtn.Text = bounty.paid ? LocalizedUtils.StringForKey("领取") : educationData.BountyProduct?.getProductPrice() ?? "";
        // Any is false for an empty list, so the card is hidden without rows as well as after the
        // last claim.
        setVisible(educationData.unlockSystemDataRoot.bountyUnlockData.isUnlock
            && bounty.dataList.Any(static row => row.status != BountyStatus.Claim));
    }

    protected override void reloadCooldownLabel() { }

    protected override void onClickAction() => PopupManager.Instance.ShowWindow(new BountyWindow());
}

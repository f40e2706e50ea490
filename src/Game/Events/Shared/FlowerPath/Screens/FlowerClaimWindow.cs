/*
 * Shows the prizes of one stop or gift with the price of getting there, and claims them once the
 * player agrees. OnInit picks the page, then wires either the single claim button or, if several
 * rounds are offered, one button for a single round and one for all of them. Both ways end in
 * Claim, which leaves the taking to FlowerClaim and closes the window only when prizes were given.
 */
namespace FlowerPathUI;

/// <summary>Asks for confirmation before a claim on the path, and whether to ask again next time.</summary>
/// <param name="repeats">If above 1, the window offers that many rounds to the same gift besides a single one.</param>
public sealed class FlowerClaimWindow(FlowerPathData data, FlowerNodeData node, int repeats = 1, int repeatCost = 0)
    : PopupWindow<FlowerClaimMainNode, FlowerClaimNode>
{
    private readonly FlowerLotteryData lottery = data.lotteryData;
    private bool isClaimed;

    private string Mode => lottery.checkClaimMode(node);

    protected override void OnInit()
    {
        base.OnInit();
        var cost = lottery.treeData.nodeDistance(node);
        // The order of the cases matters: an offer of several rounds wins over the claim mode, and
        // a mode that is not one of the two gift modes falls through to the stop page.
        viewNode.mode.SelectedPage = (repeats, Mode) switch
        {
            ( > 1, _) => "ManyGifts",
            (_, FlowerLotteryData.FarExitGiftClaimMode) => "FarGift",
            (_, FlowerLotteryData.SingleExitGiftClaimMode) => "Gift",
            _ => "Stop",
        };
        viewNode.questionLabel.Text = Question(cost);
        viewNode.scene.Icon = $"ui://HDCommonUI/Banner{data.appearance.bannerBg}";
        viewNode.itemNode.reload(node.runtimeAssignedRewards);
        if (node.config.isExitGift)
            viewNode.giftLoader.Url = $"ui://{data.appearance.packageName}/Gift{node.config.id}";
        Scope.On(viewNode.cancelButton.Clicked, CloseBtnEvent);
        if (data.EndsWithRun)
            Scope.OnRunEnd(educationData, data, CloseBtnEvent);
        // The caller works out repeatCost. For a gift at location 10 with 3 stops taken, one round
        // costs 7 and five cost 7 + 10 * 4 = 47. The return skips the preference button, which
        // this form neither sets nor saves.
        if (repeats > 1)
        {
            Offer(viewNode.claimOneButton, 1, cost);
            Offer(viewNode.claimManyButton, repeats, repeatCost);
            return;
        }

        viewNode.hidePreferenceButton.Selected = lottery.OffersToHideWindow(Mode);
        Scope.On(viewNode.defaultClaimButton.Clicked, () => Claim(1));
    }

    /// <summary>
    /// A price above the player's tickets is only coloured here; the shortage is reported when
    /// Claim fails.
    /// </summary>
    private string Question(int cost)
    {
        var price = cost > data.hdPoint ? $"[color=#C8281C]{cost}[/color]" : $"{cost}";
        var ticket = $"<img src='{Resource.getResourceIcon(data.resourceType)}' width=120 height=120 />";
        return Mode switch
        {
            FlowerLotteryData.SingleExitGiftClaimMode => LocalizedUtils.StringForKey("是否打开礼盒，并结束本轮？"),
            FlowerLotteryData.FarExitGiftClaimMode => LocalizedUtils.Format(data.FarGiftQuestion, ticket, price),
            _ => LocalizedUtils.Format("是否花费{0}x{1}解锁领取？", ticket, price),
        };
    }

    private void Offer(FlowerRepeatButton button, int count, int cost)
    {
        button.Icon = Resource.getResourceIcon(data.resourceType);
        button.Text = LocalizedUtils.Format("开{0}次", count);
        button.resourceCostLabel.Text = $"{cost}";
        Scope.On(button.Clicked, () => Claim(count));
    }

    /// <summary>
    /// After a failed claim isClaimed is still false, so the player can try again from the open
    /// window.
    /// </summary>
    private void Claim(int count)
    {
        if (isClaimed)
            return; // the window is closing

        // Whoever refuses is asked again, whatever he has ticked.
        if (repeats <= 1)
            lottery.SetHidesWindow(Mode, viewNode.hidePreferenceButton.Selected);
        educationData.addCacheData(data.module);
        isClaimed = FlowerClaim.Claim(educationNode, data, node, count);
        if (isClaimed)
            CloseBtnEvent();
        else
            educationNode.ResourceNotEnough(data.resourceType);
    }
}

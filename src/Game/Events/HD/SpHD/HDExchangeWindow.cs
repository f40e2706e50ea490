/*
 * Sells an event's points for gems in packs, one or ten at a time, up to an optional limit. OnInit
 * fills the window and calls Offer for both buttons, whose clicks lead to Buy. Buy checks limit
 * and gems once more before the hub makes the exchange. MayBuy and PacksLeft are static so that
 * the row on the task page follows the same limit.
 */
using SpHDUI;

namespace Game.Events;

/// <summary>Sells the outing's dice for gems, one pack or ten.</summary>
public sealed class HDExchangeWindow(HDData hdData) : BattleWindow<HDExchangeMainNode, HDExchangeNode>
{
    private bool hasBought;

    public override int showResource => Resource.Gem;

    private HDExchangeConfig Exchange => hdData.config.exchange;

    /// <summary>
    /// A limit below 1 means no limit. With a limit of 15 and 6 packs bought, ten more would make
    /// 16 and are refused, while one more is allowed.
    /// </summary>
    public static bool MayBuy(HDData hdData, int packs) =>
        hdData.config.exchange.count is var limit && (limit < 1 || hdData.exCount + packs <= limit);

    /// <summary>The text for how many packs are left; empty where there is no limit.</summary>
    public static string PacksLeft(HDData hdData) =>
        hdData.config.exchange.count is > 0 and var limit ? LocalizedUtils.Format("可购买{0}/{1}次", limit - hdData.exCount, limit) : "";

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.scene.Icon = $"ui://HDCommonUI/Banner{hdData.appearance.bannerBg}";
        viewNode.itemNode.reload(new SimpleRewardConfig(SimpleRewardType.Resource, hdData.resourceType, Exchange.hdPoint));
        viewNode.descLabel.Text = PacksLeft(hdData);
        Offer(viewNode.btn1, 10, "兑换10个");
        Offer(viewNode.btn2, 1, "兑换1个");
        Scope.OnRunEnd(educationData, hdData, CloseBtnEvent);
    }

    private void Offer(HDExchangeButton button, int packs, string title)
    {
        var price = Exchange.gem * packs;
        button.Text = LocalizedUtils.StringForKey(title);
        button.resourceLabel.Text = ObjectConvert.toMPString(price);
        button.Greyed = !MayBuy(hdData, packs);
        // This only sets the look of the price, from totalShowGem; Buy decides by totalGem.
        Scope.BindResource(Resource.Gem, () => button.isEnough.SelectedIndex = educationData.totalShowGem >= price ? 1 : 0);
        Scope.On(button.Clicked, () => Buy(packs));
    }

    private void Buy(int packs)
    {
        if (hasBought)
            return;

        if (!MayBuy(hdData, packs))
        {
            // Asking again for a single pack tells a remainder too small for ten from a limit that
            // is used up.
            Toast.Show(MayBuy(hdData, 1) ? "剩下的骰子不够十个了" : "兑换次数已用完");
        }
        else if (educationData.totalGem < Exchange.gem * packs)
        {
            educationNode.ResourceNotEnough(Resource.Gem, popupBuy: true);
        }
        else
        {
            // Set only once the checks have passed, so a refused tap can be tried again while a
            // second tap after a purchase does nothing.
            hasBought = true;
            educationData.exchangeHDPoint(hdData, packs);
            educationNode.runResourceCollectAnimation(viewNode.itemNode, hdData.resourceType, Exchange.hdPoint * packs);
            CloseBtnEvent();
        }
    }
}

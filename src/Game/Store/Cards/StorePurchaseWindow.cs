/*
 * Fills a confirmation window from the first reward of a store item and offers up to two ways to
 * get it. The price button hands the item and its cost to StoreCounter.Buy. The free button starts
 * an ad, whose result arrives in playAdsResult and goes straight to onBuyStoreItemSucc without
 * Buy. Both buttons first ask StoreCounter whether the cost is on sale. The resource binding and
 * the half-cost event both lead to reloadCostView.
 */
using StoreUI;

namespace Game.Store;

/// <summary>Describes an item and asks for a confirmation. Some shelves offer a tea break instead of the price.</summary>
public sealed class StorePurchaseWindow(StoreItemData itemData, StoreItemCostData costConfig)
    : BattleWindow<StorePurchaseMainNode, StorePurchaseNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var goods = itemData.reward[0];
        viewNode.itemNode.reload(goods);
        viewNode.detailNode.reload(educationNode, goods);
        viewNode.nameLabel.Text = StoreItemText.NameOf(itemData, goods, educationData.StoreStage);
        viewNode.btn.Clicked.Add(onClickBtn);
        Scope.BindResource(costConfig.resourceType, reloadCostView);
        Scope.Listen(itemData, it => it.halfCostChangeEvent += reloadCostView);

        // Without moduleData the difference is null, which fails the test below just as zero does,
        // so the free button is not set up. A limit of 3 with 1 used leaves 2, shown as 2/3.
        var breaksLeft = itemData.limitBuyCountByDayAds - itemData.moduleData?.currentBuyCountByDayAds;
        if (breaksLeft is not > 0)
            return;

        var adsUtils = Scope.AddAds(AdsScene.SCENE_DASHU_FREEREWARD, playAdsResult);
        viewNode.btnStatus.SelectedPage = "ads";
        viewNode.adsBtn.Text = LocalizedUtils.Format("免费{0}/{1}", breaksLeft, itemData.limitBuyCountByDayAds);
        viewNode.adsBtn.Clicked.Add(() =>
        {
            if (StoreCounter.IsOnSaleOrTell(costConfig))
                adsUtils.btnEvent();
        });
    }

    private void reloadCostView()
    {
        var (owned, price) = (educationData.resourceShowCount(costConfig.resourceType), itemData.PriceOf(costConfig));
        viewNode.resourceIcon.Url = Resource.getResourceIcon(costConfig.resourceType);
        viewNode.resourceLabel.Text = $"{ObjectConvert.toMPString(owned)}/{ObjectConvert.toMPString(price)}";
        viewNode.isEnough.SelectedIndex = price <= owned ? 1 : 0;
    }

    private void onClickBtn()
    {
        if (!StoreCounter.IsOnSaleOrTell(costConfig))
            return;

        StoreCounter.Buy(educationNode, itemData, costConfig);
        // An item with a chest leaves the window open here; other items close it at once.
        if (itemData.config.chestConfig == null)
            CloseBtnEvent();
    }

    private void playAdsResult(bool result)
    {
        if (!result)
            return;

        educationData.onBuyStoreItemSucc(itemData, costConfig);
        CloseBtnEvent();
    }
}

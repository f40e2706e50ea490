namespace StoreUI;

/// <summary>Early refreshes of the shelf: for an absence, a tea break, gems or honor.</summary>
partial class StoreDashuModuleNode
{
    /// <summary>Seconds until the items of the transition "ani" are seen edge-on and can be exchanged.</summary>
    private const float TurnTime = 0.2f;

    private const float AfterTeaBreak = 0.5f;
    private const int Unlimited = 99, LastPricedStage = 8000, StageBonus = 20;

    private AdsUtils refreshAdUtils = null!;
    private StoreRefreshConfirmWindow? refreshWindow;
    private bool inRefreshAni;

    private (int Resource, double Price) HonorCost => Shelf.config.useGoldToRefresh
        ? (Resource.Gold, Shelf.refreshHonorCost * (Math.Min(educationData.StoreStage, LastPricedStage) + StageBonus))
        : (Resource.Honor, Shelf.refreshHonorCost);

    /// <summary>A warning while his slate halves the prices, unless a refresh takes the next one.</summary>
    private string EndOfHalfPrice =>
        Shelf.isHalfCost && !educationData.canUseProp(PropType.RYSDSPBJ) ? "\n" + LocalizedUtils.StringForKey("(刷新后恢复原价)") : "";

    private void reloadRefreshBtn() =>
        showRefreshBtn.SelectedIndex = Shelf.canRefresh && educationData.dsUnlockSystemData.isUnlock ? 1 : 0;

    public void onClickRefreshBtn()
    {
        if (inRefreshAni)
            return;

        refreshWindow = Shelf is { config.canOfflineRefresh: true, offlineRefreshCount: > 0 }
            ? new StoreRefreshConfirmWindow([new(LocalizedUtils.StringForKey("立即刷新"), refreshByOffline)])
            {
                desc = LocalizedUtils.StringForKey("你离线超过8小时，可免费刷新1次特价回收商品，是否要立即刷新？") + EndOfHalfPrice,
            }
            : AskForPayment();
        refreshWindow.removedFromStageEvent += () => refreshWindow = null;
        PopupManager.Instance.ShowWindow(refreshWindow);
    }

    private StoreRefreshConfirmWindow AskForPayment()
    {
        List<TitleActData> choices = [];
        var byTea = Shelf.refreshGemCost <= 0 && Shelf.currGemRefreshCount < Shelf.maxAdsRefreshCount;
        if (Shelf.refreshGemCost > 0)
            choices.Add(Paid(Resource.Gem, Shelf.refreshGemCost, Shelf.addGemRefreshCount));
        else if (byTea)
            choices.Add(new(getAdRefreshTitle(), refreshByAd));
        if (Shelf.refreshHonorCost > 0)
            choices.Add(Paid(HonorCost.Resource, HonorCost.Price, Shelf.addHonorRefreshCount));

        var (most, left) = (Shelf.config.maxRefreshCount, Shelf.config.maxRefreshCount - Shelf.currRefreshCount);
        var limit = most >= Unlimited ? "" : "\n" + Shelf.config.refreshAdRefreshType switch
        {
            UpdateTimeType.Day => LocalizedUtils.Format("(今日剩余刷新次数:{0}/{1})", left, most),
            UpdateTimeType.Week => LocalizedUtils.Format("(本周剩余刷新次数:{0}/{1})", left, most),
            _ => LocalizedUtils.Format("(剩余刷新次数:{0}/{1})", left, most),
        };
        return new(choices) { showTipLabel = byTea, desc = LocalizedUtils.StringForKey("是否要花费资源立刻刷新该栏位下的商品?") + limit + EndOfHalfPrice };
    }

    private static string WithIcon(string url, string text) => $"<img src='{url}' height=85 width=85 />{text}";

    private TitleActData Paid(int resource, double price, Action count)
    {
        var amount = ObjectConvert.toMPString(price);
        var text = WithIcon(Resource.getResourceIcon(resource), CanPay() ? amount : StringConvert.colorString(amount, "#ff0000"));
        return new(text, () =>
        {
            if (!CanPay())
            {
                educationNode.ResourceNotEnough(resource);
                return false;
            }

            educationData.costResource(resource, price);
            count();
            Refresh();
            return true;
        });

        bool CanPay() => educationData.resourceShowCount(resource) >= price;
    }

    private string getAdRefreshTitle() => WithIcon(
        educationData.vipDataRoot.level >= educationData.vipDataRoot.noAdsLevel ? "ui://CommonUI/VipPointIcon"
        : educationData.propDataRoot.noAdsByTime ? "ui://CommonUI/免广告券" : "ui://ButtonUI/adIcon",
        LocalizedUtils.Format("免费({0}/{1})", Shelf.maxAdsRefreshCount - Shelf.currGemRefreshCount, Shelf.maxAdsRefreshCount));

    private bool refreshByAd()
    {
        refreshAdUtils.btnEvent();
        return false; // its result closes the window
    }

    private bool refreshByOffline()
    {
        Shelf.removeOfflineRefreshCount();
        Refresh();
        return true;
    }

    private void playRefreshAdsResult(bool success)
    {
        if (!success)
            return;

        refreshWindow?.CloseBtnEvent();
        Shelf.addGemRefreshCount();
        Refresh(AfterTeaBreak);
    }

    /// <summary>Exchanges the goods at once. The cards show it when they have turned, and can't be tapped until then.</summary>
    private void Refresh(float delay = 0)
    {
        var wares = itemNodeList.OfType<StoreItemRefreshNode>().ToList();
        inRefreshAni = wares.Count > 0;
        list.Touchable = !inRefreshAni;
        educationData.refreshDashuModule(Shelf);
        viewNew();
        reloadRefreshBtn();
        if (!inRefreshAni)
            return;

        Scope.After(delay, () => wares.ForEach(static ware => ware.ani.Play()));
        Scope.After(delay + TurnTime, () =>
        {
            EndRefresh();
            ShowNewItems();
        });
    }

    private void EndRefresh() => (inRefreshAni, list.Touchable) = (false, true);
}

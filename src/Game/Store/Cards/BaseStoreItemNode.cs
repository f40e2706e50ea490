/*
 * Shows one store item and sells it. The reload method stores the item, registers listeners and
 * draws everything; later events rerun only the steps they concern. Drawing runs downwards:
 * reloadCost picks curCost, reloadCostView draws the price, and reloadCooldownLabel draws the
 * limit and decides visibility. A tap passes the checks in onClickAction and reaches Purchase,
 * which opens a window or hands over to StoreCounter. Subclasses override single steps, and all of
 * them rely on reload having set itemData and curCost.
 */
using CommonUI;
using EducationUI;
using static Game.Store.StoreItemLimitType;

namespace StoreUI;

/// <summary>
/// The card of an item: contents, name, price and limit. It fills the children and controllers of its layout by their
/// names, and skips missing ones. Price and taps belong to the child "btn" or, without one, to the card itself.
/// </summary>
public abstract class BaseStoreItemNode : UIComponent
{
    /// <summary>An item with at least this limit counts as unlimited.</summary>
    private const int Plenty = 100;

    public event Action? visibleChangeEvent;

    public StoreItemData itemData { get; private set; } = null!;

    /// <summary>The displayed way to pay.</summary>
    public StoreItemCostData curCost { get; private set; } = null!;

    public StoreItemPurchaseButton? purchaseBtn => GetChild<StoreItemPurchaseButton>("btn");

    public double finalResourceCost => itemData.PriceOf(curCost);

    public string redPointKey => RedPointKey.StoreItem + itemData.id;

    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    public virtual void reload(EducationNode educationNode, StoreItemData itemData)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.itemData, Touchable) = (educationNode, itemData, true);
        // Set before the listeners are registered, because handlers such as reloadCooldownLabel
        // read curCost.limit. The call of reloadCost below chooses it again.
        curCost = itemData.getCurCost(educationData);
        registerItemEvent();
        AdsButtonObj.RegisterAdsButton(this);
        if (purchaseBtn is { } button)
            AdsButtonObj.RegisterAdsButton(button);
        if ((GetController("redPointStatus") ?? purchaseBtn?.GetController("redPointStatus")) is { } mark)
            Scope.BindBadge(redPointKey, mark);

        Select("bgType", itemData.config.bgType);
        Select("showInfoBtn", itemData.config.chestConfig != null);
        // The controller gets pages 0 to 2: no chest gives 0, and a quality of 2 or more gives 2.
        Select("lightLevel", Math.Min(itemData.config.chestConfig?.quality ?? 0, 2));
        GetChild<Loader>("iconLoader")?.Url = itemData.config.Picture ?? "";
        GetChild("vipCountLabel")?.Visible = itemData.config.vipPoint > 0;
        Write("vipCountLabel", $"+{itemData.config.vipPoint}");
        GetChild("infoBtn")?.Clicked.Add(onTouchInfoBtn);
        reloadReward();
        reloadCost();
        registClickEvent();
    }

    /// <summary>
    /// The handlers differ in how much they redo. A changed limit status or resource reruns
    /// reloadCost, which may switch to another way to pay; half price and gem rate only redraw the
    /// current one through reloadCostView.
    /// </summary>
    protected virtual void registerItemEvent()
    {
        Scope.Listen(educationData, it =>
        {
            it.buyStoreItemSuccEvent += buyStoreItemSuccEvent;
            it.changeResourceEvent += onResourceChange;
        });
        Scope.Listen(educationData.vipDataRoot, it => it.upgradeEvent += reloadVipLabel);
        Scope.Listen(itemData, it =>
        {
            it.costLimitStatusChangeEvent += _ => reloadCost();
            it.purchasingStateChangeEvent += onPurchaseStateChange;
            it.halfCostChangeEvent += reloadCostView;
            it.updateDazeGemRateAction += reloadCostView;
            it.updateLevelAction += _ => reloadReward();
        });
        // Listens to the limit of each way to pay, not just the current one, since curCost can
        // move to another entry without a new registration.
        foreach (var cost in itemData.costList)
            Scope.Listen(cost.limit, it => it.updateEvent += reloadCooldownLabel);
        // The event only reports later changes, so the present state is applied once by hand.
        onPurchaseStateChange();
    }

    protected virtual void registClickEvent() => (purchaseBtn ?? (UIObject)this).Clicked.Add(onClickAction);

    /// <summary>
    /// Draws the first reward only. With an empty list, the cell and its labels keep what they
    /// showed before.
    /// </summary>
    protected virtual void reloadReward()
    {
        if (itemData.reward.FirstOrDefault() is { } first)
            ShowReward(first);
    }

    protected void ShowReward(SimpleRewardConfig reward)
    {
        var cell = GetChild<ItemNode>("itemNode");
        cell?.Touchable = false;
        cell?.reload(reward);
        Write("countLabel", $"x{reward.count}");
        Write("nameLabel", StoreItemText.NameOf(itemData, reward, educationData.StoreStage));
    }

    protected void reloadCost()
    {
        curCost = itemData.getCurCost(educationData);
        reloadCostView();
    }

    /// <summary>
    /// Redraws for the present curCost without choosing anew. Resources are compared only for the
    /// Normal cost type, so "isEnough" is on for money and ads whatever the player owns. The limit
    /// and VIP lines come last because they depend on curCost too.
    /// </summary>
    protected virtual void reloadCostView()
    {
        var canPay = StoreCounter.CanPay(educationData, itemData, curCost);
        var price = StoreCounter.PriceText(educationData, curCost, finalResourceCost);
        GetController("costType")?.SelectedPage = curCost.costType;
        Select("isEnough", canPay);
        Select("isHalfCost", itemData.isHalfCost && curCost.costType == StoreCostType.Normal);
        Write("costLabel", price);
        GetChild<Loader>("costIcon")?.Url = Resource.getResourceIcon(curCost.resourceType);
        purchaseBtn?.ShowCost(curCost, price, canPay);
        reloadCooldownLabel();
        reloadVipLabel();
    }

    protected virtual void reloadCooldownLabel()
    {
        var limit = curCost.limit;
        Select("inCooldown", limit.inCooldown);
        purchaseBtn?.ShowSoldOut(limit);
        // Other limit types leave the time label untouched, even in cooldown.
        if (limit is { inCooldown: true, config.type: Cooldown or Day or Week })
            reloadTimeLabel();
        // A null from LimitText falls back to the item's description. For a Day limit, a count of
        // 5 with 3 left reads 3/5, a count of 1 reads just that limit, and a count of 100 yields
        // null.
        ShowDesc(LimitText(limit) ?? NormalDesc());
        // Evaluated at each redraw, so a card hidden while sold out comes back once its limit
        // leaves cooldown.
        setVisible(!(limit.inCooldown && itemData.config.disappearWhenExhaust));
    }

    /// <returns>Null if the line shows the item's own description.</returns>
    protected virtual string? LimitText(StoreItemLimitData limit) => limit.config.type switch
    {
        Cooldown when limit.config.count > 1 => Remaining(limit),
        Day when limit.count is IC.NotFound or >= Plenty => null,
        Week when limit.count is IC.NotFound or >= Plenty => null,
        Day when limit.count > 1 => LocalizedUtils.Format("每日限购:{0}/{1}次", limit.remainCount, limit.count),
        Day => LocalizedUtils.Format("每日限购:{0}次", limit.count),
        Week when limit.count > 1 => LocalizedUtils.Format("每周限购:{0}/{1}次", limit.remainCount, limit.count),
        Week => LocalizedUtils.Format("每周限购:{0}次", limit.count),
        Month => LocalizedUtils.Format("每月限购:{0}次", limit.count),
        BWHD or LimitCount when limit is { inCooldown: false, count: > 1 } => Remaining(limit),
        NeedActivate or NeedActivateNoReset when limit is { inCooldown: false, timeObject: not null } =>
            LocalizedUtils.Format("剩余时间:{0}", StoreItemText.TimeLeft(limit)),
        _ => null,
    };

    protected static string Remaining(StoreItemLimitData limit) => LocalizedUtils.Format("剩余数量:{0}", limit.remainCount);

    protected virtual string? NormalDesc() => LocalizedUtils.StringForKey(itemData.config.desc);

    protected virtual void reloadTimeLabel() => Write("timeLabel", StoreItemText.TimeLeft(curCost.limit));

    /// <summary>
    /// The checks stop at the first refusal, so an item in cooldown shows that toast and is not
    /// tested for usefulness.
    /// </summary>
    protected virtual void onClickAction()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickPurchaseBtnNotification);
        if (StoreCounter.IsOnSaleOrTell(curCost) && StoreCounter.IsOfUseOrTell(educationData, itemData))
            Purchase();
    }

    /// <summary>Called for a tap while it is on sale.</summary>
    protected virtual void Purchase()
    {
        // Only payments with resources get this window; other cost types go straight to
        // StoreCounter.Buy, even if the item is marked for confirmation.
        if (itemData.config.needConfirmWindow && curCost.costType == StoreCostType.Normal)
        {
            var window = new StorePurchaseWindow(itemData, curCost);
            // Blocks further taps on the card while the window is open, so they can't open a
            // second one. Removal of the window from the root lifts the block, and so does a
            // reload of the card.
            Touchable = false;
            window.RemovedFromRoot.Add(() => Touchable = true);
            PopupManager.Instance.ShowWindow(window);
        }
        else
        {
            StoreCounter.Buy(educationNode, itemData, curCost);
        }
    }

    /// <summary>
    /// The event is raised on the shared data for whichever item was bought, hence the comparison.
    /// </summary>
    protected virtual void buyStoreItemSuccEvent(StoreItemData item, SimpleRewardListConfig reward)
    {
        if (item != itemData)
            return;

        reloadReward();
        reloadCost();
    }

    protected void Write(string child, string? text) => GetChild(child)?.Text = text ?? "";

    protected void Select(string controller, int page) => GetController(controller)?.SelectedIndex = page;

    protected void Select(string controller, bool on) => Select(controller, on ? 1 : 0);

    private void ShowDesc(string? line)
    {
        Select("hasDesc", !string.IsNullOrEmpty(line));
        Write("descLabel", line);
    }

    /// <summary>
    /// The event fires only for a real change, and after Visible is set, so that handlers read the
    /// new value.
    /// </summary>
    protected void setVisible(bool visible)
    {
        if (Visible == visible)
            return;

        Visible = visible;
        visibleChangeEvent?.Invoke();
    }

    /// <summary>
    /// Tests all ways to pay of the item, because a changed resource may make one other than
    /// curCost the right choice.
    /// </summary>
    private void onResourceChange(int resourceId)
    {
        if (StoreCounter.IsPaidWith(itemData, resourceId))
            reloadCost();
    }

    private void onPurchaseStateChange() => purchaseBtn?.Greyed = itemData.isPurchasing;

    private void reloadVipLabel()
    {
        if (GetChild("vipDescLabel") is not { } label || educationData.vipDataRoot is not { } vip)
            return;

        label.Text = LocalizedUtils.Format("VIP{0}可去除广告", vip.noAdsLevel);
        // Below the ad-free level, the tip shows for payment by ads unless a Day limit has a view
        // left: Day with 0 left shows it, Day with 1 left hides it, and a Cooldown limit shows it
        // in both cases.
        Select("showVipTips", curCost is { costType: StoreCostType.Ads, limit: not { config.type: Day, remainCount: >= 1 } }
            && vip.level < vip.noAdsLevel);
    }

    private void onTouchInfoBtn()
    {
        if (itemData.config.chestConfig is { } chest)
            TipLabel.Show(LocalizedUtils.StringForKey("抽取概率:"), StoreItemText.Odds(educationData, chest), GetChild("infoBtn")!);
    }
}

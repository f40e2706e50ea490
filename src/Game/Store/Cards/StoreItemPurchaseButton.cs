/*
 * Prices an item for a fixed number of purchases or for as many as the player can afford. A card
 * uses only ShowCost and ShowSoldOut, which work without reload. Once reload has stored the item,
 * events lead to reloadCost, which picks curCost, counts what is affordable and redraws from both.
 * A tap then opens the purchase window, asks a question or buys through StoreCounter.
 */
using EducationUI;

namespace StoreUI;

/// <summary>
/// A button with a price. As the child "btn" of a card, it shows what the card sets. After <see cref="reload"/> it works alone:
/// it chooses the way to pay for the given number of purchases, and buys them.
/// </summary>
public abstract class StoreItemPurchaseButton : Button
{
    /// <summary>A number of purchases: as many as the player can afford.</summary>
    public const int AllAffordable = -1;

    private const int FewestAffordable = 10, MostAtOnce = 100, MostWithoutAsking = 20;

    /// <summary>Number of characters that fit beside the icon. A longer price, such as "123/100", gets smaller letters.</summary>
    private const int LongPrice = 5;

    private EducationNode educationNode = null!;

    public event Action? purchaseCountChangeEvent;

    public StoreItemData itemData { get; private set; } = null!;

    public StoreItemCostData curCost { get; private set; } = null!;

    public int purchaseCount { get; private set; }

    /// <summary>The number that he can afford, but at least ten.</summary>
    public int purchaseCount2 { get; private set; }

    /// <summary>
    /// With AllAffordable, means for 4 purchases give 10, for 37 give 37, and for 250 give 100. A
    /// fixed number passes unchanged, without the cap.
    /// </summary>
    public int finalPurchaseCount => purchaseCount == AllAffordable ? Math.Min(purchaseCount2, MostAtOnce) : purchaseCount;

    public double currCostCount => itemData.PriceOf(curCost, finalPurchaseCount);

    private EducationData educationData => educationNode.mainData;

    private bool isResourceEnough => StoreCounter.CanPay(educationData, itemData, curCost, finalPurchaseCount);

    public void reload(EducationNode educationNode, StoreItemData storeItemData, int purchaseCount = 1)
    {
        Scope.Renew(educationNode);
        (this.educationNode, itemData, this.purchaseCount) = (educationNode, storeItemData, purchaseCount);
        AdsButtonObj.RegisterAdsButton(this);
        Scope.Listen(educationData, it =>
        {
            it.buyStoreItemSuccEvent += (bought, _) => ReloadIf(bought == itemData);
            it.changeResourceEvent += changed => ReloadIf(StoreCounter.IsPaidWith(itemData, changed));
        });
        Scope.Listen(educationData.storeDataRoot, it => it.chestKeyRedPointStatusChangeEvent += reloadRedPoint);
        Scope.Listen(itemData, it =>
        {
            it.updateDazeGemRateAction += reloadCost;
            it.costLimitStatusChangeEvent += _ => reloadCost();
        });
        // The origin item decides in reloadCost whether the chest limit is reached, so its count
        // of opened chests can change the button.
        Scope.Listen(itemData.originItemData, it => it.changeOpenChestCountEvent += _ => reloadCost());
        Clicked.Add(onClickAction);
        reloadCost();
    }

    /// <summary>
    /// The layout must have the three controllers and one of "titleLabel" and "countLabel", or this
    /// throws. "iconLoader" is required only for payment with resources; the limit label and
    /// "isLongPrice" are optional.
    /// </summary>
    public void ShowCost(StoreItemCostData cost, string price, bool canPay)
    {
        GetController("costType")!.SelectedPage = cost.costType;
        GetController("iconType")!.SelectedPage = cost.isKeyCost || cost.costType == StoreCostType.Ads ? "paper" : "gold";
        GetController("isEnough")!.SelectedIndex = canPay ? 1 : 0;
        if (cost.costType == StoreCostType.Normal)
            GetChild<Loader>("iconLoader")!.Url = Resource.getResourceIcon(cost.resourceType);
        (GetChild("titleLabel") ?? GetChild("countLabel"))!.Text = price;
        GetChild("limitLabel")?.Text = price;
        GetController("isLongPrice")?.SelectedIndex = price.Length > LongPrice ? 1 : 0;
    }

    public void ShowSoldOut(StoreItemLimitData limit)
    {
        GetController("isCooldown")!.SelectedIndex = limit.inCooldown ? 1 : 0;
        // Only limits with a ThemeWeapon get a text here; for others the label keeps its own.
        if (limit.config.ThemeWeapon != null)
            GetChild("cooldownLabel")?.Text = LocalizedUtils.StringForKey(limit.IsOutOfSeason ? "当季再来" : "已售罄");
    }

    private void ReloadIf(bool concernsIt)
    {
        if (concernsIt)
            reloadCost();
    }

    private void reloadCost()
    {
        // The affordable number depends on the price, which isn't known until a cost is chosen, so
        // the choice is made for ten purchases. CountAffordable then divides by the chosen price.
        // Keep this order: everything below reads finalPurchaseCount, which would otherwise belong
        // to the previous cost.
        curCost = itemData.getCurCost(educationData, purchaseCount == AllAffordable ? FewestAffordable : purchaseCount);
        CountAffordable();
        // A reached chest limit is drawn the same way as missing resources.
        var canBuy = isResourceEnough && !itemData.originItemData.chestReachLimit(itemData, finalPurchaseCount);
        ShowCost(curCost, StoreCounter.PriceText(educationData, curCost, currCostCount), canBuy);
        ShowSoldOut(curCost.limit);

        var fullPrice = itemData.PriceBeforePerk(curCost, finalPurchaseCount);
        // Any reduction turns this on, not just one by half: 80 instead of 100 is enough.
        GetController("isHalfCost")?.SelectedIndex = fullPrice > currCostCount ? 1 : 0;
        GetChild("originCostLabel")?.Text = ObjectConvert.toMPString(fullPrice);
        // Counts draws, not purchases: a chestCount of 10 bought 3 times reads 30.
        Text = LocalizedUtils.Format("抽取{0}次", itemData.config.chestCount * finalPurchaseCount);
        reloadRedPoint();
    }

    private void CountAffordable()
    {
        var affordable = educationData.resourceShowCount(curCost.resourceType) / itemData.PriceOf(curCost);
        // A price of zero gives infinity or NaN, which counts as ten. Finite values are clamped
        // before the cast, so it can't overflow, and then lose their fraction: 17.5 becomes 17.
        var count = double.IsFinite(affordable) ? (int)Math.Clamp(affordable, FewestAffordable, int.MaxValue) : FewestAffordable;
        if (count == purchaseCount2)
            return;

        // Raised after the new count is stored but before reloadCost redraws the button. The first
        // reload raises it too, since the count starts at 0 and is never set below ten.
        purchaseCount2 = count;
        purchaseCountChangeEvent?.Invoke();
    }

    private void reloadRedPoint()
    {
        // The && binds tighter than the ||: a cost in neither keys nor gems qualifies at once,
        // while keys and gems also need the store's consent for that resource and an item in the
        // chest tab.
        var wantsDot = curCost is { isKeyCost: false, isGemCost: false }
            || educationData.storeDataRoot.shouldShowChestCostRedPoint(curCost.resourceType)
            && educationData.isStoreItemInChestTab(itemData);
        GetController("redPointStatus")!.SelectedPage =
            wantsDot && !curCost.limit.inCooldown && isResourceEnough ? "redPoint" : "none";
    }

    private void onClickAction()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickPurchaseBtnNotification);
        if (!StoreCounter.IsOnSaleOrTell(curCost))
            return;

        // The purchase window takes precedence over the question. For chests, 20 purchases go
        // through at once and 21 ask. If resources are short, the question is skipped and Buy
        // reports the shortage.
        if (itemData.config.needConfirmWindow && curCost.costType == StoreCostType.Normal)
            PopupManager.Instance.ShowWindow(new StorePurchaseWindow(itemData, curCost));
        else if (itemData.config.chestConfig != null && isResourceEnough && finalPurchaseCount > MostWithoutAsking)
            AskFirst();
        else
            StoreCounter.Buy(educationNode, itemData, curCost, finalPurchaseCount);
    }

    /// <summary>Asks for a confirmation. Number and price stay as shown, even if the player's resources change meanwhile.</summary>
    private void AskFirst()
    {
        // The callback captures these locals because reloadCost can replace curCost and the count
        // while the question is open. Buy still checks the player's resources again when a chest
        // is confirmed.
        var (item, cost, count) = (itemData, curCost, finalPurchaseCount);
        var question = LocalizedUtils.Format(
            "确实要花费{0}{1}抽取{2}{3}次吗？", StringConvert.colorString(ObjectConvert.toMPString(currCostCount)),
            StringConvert.colorString(Resource.getResourceName(cost.resourceType)), item.name, count);
        PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
            LocalizedUtils.StringForKey("提示"), question, SimpleAlertWindowType.ConfirmBtn,
            () => StoreCounter.Buy(educationNode, item, cost, count)));
    }
}

public sealed partial class StoreItemPurchaseButton2 : StoreItemPurchaseButton;

public sealed partial class StoreItemPurchaseButton4 : StoreItemPurchaseButton;

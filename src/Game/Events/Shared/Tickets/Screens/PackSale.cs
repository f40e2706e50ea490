using CommonUI;
using EducationUI;

namespace TicketUI;

/// <summary>How a pack of an event with tickets is had: free, for a tea break, or from the till. Its card only shows that.</summary>
internal sealed class PackSale(EducationNode main, ITicketEvent data, LimitedCell<EventPackConfig> pack)
{
    private readonly EducationData hub = main.mainData;

    public EducationNode Main => main;

    public LimitedCell<EventPackConfig> Pack => pack;

    /// <summary>Something in it that he can have only once.</summary>
    public SimpleRewardConfig? Keepsake { get; } = pack.config.rewards.FirstOrDefault(static reward =>
        reward.rewardType is SimpleRewardType.Vanity or SimpleRewardType.Avatar or SimpleRewardType.Title);

    public bool IsOwned => Keepsake != null && hub.isPlayerOwnReward(Keepsake);

    public string Price => Product?.getProductPrice() ?? LocalizedUtils.StringForKey("领取");

    public string Limit => (pack.config.resetType switch
    {
        EventResetType.Day => LocalizedUtils.StringForKey("每日"),
        EventResetType.SevenDay => LocalizedUtils.StringForKey(data.packData.Weekly),
        _ => "",
    }) + LocalizedUtils.Format("限购：{0}/{1}", pack.remainCount, pack.config.limit);

    private ShopProductConfig? Product =>
        pack.config.purchaseType == EventPackType.IAP ? hub.shopProductConfigRoot.getConfig(pack.config.shopProductId) : null;

    private bool CanTake => data.IsClaimable && pack.canTake && !IsOwned;

    public void Take()
    {
        // The till shows that it is at work and ignores a second tap, so nothing is locked here that a closed warning would have to free.
        if (pack.config.purchaseType == EventPackType.Free)
            hub.takeTicketPack(data, pack);
        else if (CanTake && Product is { } product)
            hub.buyIAP(product);
    }

    public void OfferTea(Scope scope, Button button)
    {
        var tea = scope.AddAds($"{data.packData.TeaScene}{pack.id}", rested =>
        {
            if (rested)
                hub.takeTicketPack(data, pack);
        });
        tea.adShow();
        scope.On(button.Clicked, () =>
        {
            if (CanTake)
                tea.btnEvent();
        });
    }

    public void ShowVipPoints(Label label)
    {
        label.Visible = pack.config.vipPoint > 0;
        label.Text = $"+{pack.config.vipPoint}";
    }
}

using EducationUI;

namespace TicketUI;

/// <summary>
/// How a pack of an event with tickets is sold: free, for a tea break, or for money. The pack's card only shows that.
/// </summary>
internal sealed class PackSale(EducationNode main, ITicketEvent data, LimitedCell<EventPackConfig> pack)
{
    private readonly EducationData hub = main.mainData;

    public EducationNode Main => main;

    public ITicketEvent Event => data;

    public LimitedCell<EventPackConfig> Pack => pack;

    /// <summary>The reward in the pack that the player can have only once; null for most packs.</summary>
    public SimpleRewardConfig? Keepsake { get; } = pack.config.rewards.FirstOrDefault(static reward =>
        reward.rewardType is SimpleRewardType.Vanity or SimpleRewardType.Avatar or SimpleRewardType.Title);

    public bool IsOwned => Keepsake != null && hub.isPlayerOwnReward(Keepsake);

    public string Price => Product?.getProductPrice() ?? LocalizedUtils.StringForKey("领取");

    public string Limit => (pack.config.resetType switch
    {
        EventResetType.Day => LocalizedUtils.StringForKey("今日"),
        EventResetType.SevenDay => LocalizedUtils.StringForKey(data.packData.Weekly),
        _ => "",
    }) + LocalizedUtils.Format("限购：{0}/{1}", Math.Max(0, pack.remainCount), pack.config.limit);

    private ShopProductConfig? Product =>
        pack.config.purchaseType == EventPackType.IAP ? hub.shopProductConfigRoot.getConfig(pack.config.shopProductId) : null;

    private bool CanTake => data.isOpen && pack.canTake && !IsOwned;

    public void Take()
    {
        // The store shows that a purchase is going on and ignores a second tap. So nothing is locked here that would have to be
        // unlocked when a warning is closed.
        if (pack.config.purchaseType == EventPackType.Free)
            hub.takeTicketPack(data, pack);
        else if (!data.isOpen)
            Toast.Show("活动已结束"); // its window may stay open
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

    public void ShowBadge(Scope scope, Controller mark)
    {
        mark.SelectedIndex = 0;
        if (pack.config.purchaseType != EventPackType.IAP)
            scope.BindBadge(TicketBadges.KeyOf(data, pack), mark);
    }

    public void ShowVipPoints(Label label)
    {
        label.Visible = pack.config.vipPoint > 0;
        label.Text = $"+{pack.config.vipPoint}";
    }
}

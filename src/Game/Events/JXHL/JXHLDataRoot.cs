namespace Game.Events;

/// <summary>
/// The parcels of the current run: a free one, and others that are sold one by one or all together. Each can be had once.
/// </summary>
public sealed class JXHLDataRoot : SimpleProtobufDataRoot<JXHLItemConfig, JXHLItemData, JXHLConfigRoot>, IRenewedEvent
{
    public const string StatActName = "2026礼包_精选好礼";

    public EventRun Run { get; } = new("period");

    public OpenData? openData { get; private set; }

    public UnlockSystemData? unlockData { get; private set; }

    public string module => EduModule.JXHL;

    public string channel => RewardChannel.JXHL;

    public string redPointKey => RedPointKey.JXHL;

    public HDAppearanceConfig appearance => config.HdAppearance;

    public List<string> activeModule => config.activeModule;

    public int order => config.HdOrder;

    public string name => config.HdName;

    public int configId => config.HdConfigId;

    public int maxDay => config.HdMaxDay;

    public bool display => config.HdDisplay;

    public bool isOpen => openData is not { isOpen: false } && unlockData is not { isUnlock: false };

    public bool anyIAPItemPaid() => dataList.Exists(static item => item is { paid: true, config.isIAP: true });

    public IEnumerable<IGoal> Goals => dataList;

    public override void StartFresh() => dataList.ForEach(static item => item.reset());

    /// <summary>The content of a store product: one parcel, or all that are left.</summary>
    /// <param name="markClaim">Whether the product was bought. Then it can't be bought again in this run.</param>
    public SimpleRewardListConfig claim(int shopProductId, bool markClaim)
    {
        var items = shopProductId == config.BuyAllShopProductId
            ? dataList.FindAll(static item => item is { paid: false, config.isIAP: true })
            : [.. dataList.Where(item => item.config.isIAP && item.config.ShopProductId == shopProductId).Take(1)];
        if (markClaim)
            items.ForEach(static item => item.pay());
        return [.. items.SelectMany(static item => item.config.reward)];
    }

    public override Dictionary<string, object?> toCacheData()
    {
        Run.Save(cacheData);
        cacheData.setBool("isUnlock", isOpen);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        id = config.HdConfigId;
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        Run.Load(saved);
    }

    protected override void updateValue()
    {
        base.updateValue();
        openData = OpenDataHandler.Find(config.OpenId);
        unlockData = UnlockSystemDataHandler.Find(config.UnlockId);
    }
}

/// <summary>One parcel.</summary>
public sealed partial class JXHLItemData : UnitSimpleData<JXHLItemConfig>, IGoal
{
    public event Action? paidChangeEvent;

    /// <summary>Whether the player has taken or bought the parcel in this run.</summary>
    [Saved] public bool paid { get; private set => Watched.Set(ref field, value, paidChangeEvent); }

    /// <summary>Whether it is the free one, and not yet taken.</summary>
    public bool IsReady => config.isFree && !paid;

    public SimpleRewardListConfig Reward => config.reward;

    public bool claim() => IsReady && (paid = true);

    public void pay() => paid = true;

    public void reset() => paid = false;

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        id = config.id;
    }
}

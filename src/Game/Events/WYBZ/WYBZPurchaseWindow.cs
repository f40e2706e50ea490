/*
 * Fills the shared purchase window with one pass and one paid track. The module selects the pass
 * data, picture and lock, and together with the track it selects the product and the bonus.
 * WYBZNode opens the window and uses ProductOf too, so both show the same product.
 */
namespace Game.Events;

/// <summary>Sells one of the two paid tracks of a stage pass.</summary>
public sealed class WYBZPurchaseWindow : TrackPurchaseWindow
{
    private readonly string module;

    /// <summary>
    /// The cast keeps the number, so WYBZRewardType must number its tracks as RewardTrack does;
    /// WYBZNode casts the other way.
    /// </summary>
    public WYBZPurchaseWindow(string module, WYBZRewardType rewardType) : base((RewardTrack)rewardType)
    {
        this.module = module;
        AddPackages(WYBZFace.Package);
    }

    protected override ITrackOwner Owner => dataRoot;

    protected override ShopProductConfig? productConfig => ProductOf(educationData, module, Track);

    protected override SimpleRewardListConfig paidReward => dataRoot.ShownTable!.config.BonusOf(Track);

    protected override string Picture => WYBZFace.Of(module).Picture;

    protected override (int Type, int Id)[] Foremost { get; } =
    [
        (SimpleRewardType.Chest, 2045), (SimpleRewardType.Chest, 3045), (SimpleRewardType.Equipment, 17000),
        (SimpleRewardType.Equipment, 17001), (SimpleRewardType.Resource, Resource.Key4), (SimpleRewardType.Resource, Resource.Key3),
        (SimpleRewardType.Resource, Resource.Gem), (SimpleRewardType.Resource, Resource.Honor),
        (SimpleRewardType.Resource, Resource.Iron),
    ];

    private WYBZDataRoot dataRoot => educationData.wybzDataRoots[module];

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.passLock.Url = WYBZFace.Of(module).Lock;
    }

    /// <summary>
    /// The second paid track has the module with "2" added as its product type: "wybz" gives
    /// "wybz2" for Paid2 and "wybz" for any other track.
    /// </summary>
    public static ShopProductConfig? ProductOf(EducationData hub, string module, RewardTrack track) =>
        hub.shopProductConfigRoot.getConfigByType(track == RewardTrack.Paid2 ? module + "2" : module);
}

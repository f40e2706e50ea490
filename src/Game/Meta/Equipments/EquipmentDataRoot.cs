namespace Game.Meta;

/// <summary>All of the player's equipment.</summary>
public sealed partial class EquipmentDataRoot : SimpleDataRoot<EquipmentConfig, EquipmentData, EquipmentConfigRoot>
{
    private const int HintsToAutoEquip = 3;

    private bool _showChipMergeRedPoint;

    /// <summary>
    /// Raised before the red point of the chips appears; a listener prevents it by setting the result to false.
    /// </summary>
    public event Action<BoolParameters>? chipMergeRedPointStatusCanChangeEvent;

    public event Action? chipMergeRedPointStatusChangeEvent;

    /// <summary>How often the player was shown a hint to the auto-equip button.</summary>
    [Saved] public int autoEquipCount { get; private set; }

    [Saved("hcpr")] public bool hadClaimPreviewReward { get; set; }

    public Dictionary<int, EquipMergeData> merges { get; private set; } = null!;

    /// <summary>Ascending by id.</summary>
    public List<EquipMergeData> mergeList { get; private set; } = [];

    /// <summary>The materials that raise skills, in the order of the screens.</summary>
    public EquipmentData[] TieDataList { get; private set; } = [];

    /// <summary>The materials that can replace a spare when a piece gains a star.</summary>
    public EquipmentData[] BLGDataList { get; private set; } = [];

    // Materials that raise skills: for any equipment, for gear, and for weapons. CP marks the weaker kind of each.
    public EquipmentData? JTXTData => getData(17000);

    public EquipmentData? CPJTXTData => getData(17001);

    public EquipmentData? PSJTXTData => getData(17002);

    public EquipmentData? CPPSJTXTData => getData(17003);

    public EquipmentData? WQJTXTData => getData(17004);

    public EquipmentData? CPWQJTXTData => getData(17005);

    // Materials that replace a spare of one to five stars.
    public EquipmentData? BLGQ1Data => getData(18000);

    public EquipmentData? BLGQ2Data => getData(18100);

    public EquipmentData? BLGQ3Data => getData(18200);

    public EquipmentData? BLGQ4Data => getData(18300);

    public EquipmentData? BLGQ5Data => getData(18400);

    public bool canAutoEquip => autoEquipCount < HintsToAutoEquip;

    public bool showChipMergeRedPoint
    {
        get => _showChipMergeRedPoint;
        set => Watched.SetBadge(
            ref _showChipMergeRedPoint, value, chipMergeRedPointStatusCanChangeEvent, chipMergeRedPointStatusChangeEvent);
    }

    public override void initialize()
    {
        base.initialize();
        merges = [];
    }

    /// <summary>
    /// Hiding the red point raises no event by itself: the armoury calls this when the player leaves the chips.
    /// </summary>
    public void AnnounceChipMergeRedPoint() => chipMergeRedPointStatusChangeEvent?.Invoke();

    public void addAutoEquipCount() => autoEquipCount++;

    /// <param name="wts">The allowed weapon types under which the piece is listed.</param>
    public EquipmentInstance? getEquipmentInstanceByAutoEquip(int suitId, IReadOnlyCollection<int> wts, int ec) =>
        getEquipmentInstanceByAutoEquip(suitId, wts, [ec]);

    /// <summary>The best free piece for a loadout. Among equals, the one that the loadout already wears.</summary>
    /// <remarks>Leaves out amulets and rings, which the player chooses himself.</remarks>
    /// <param name="suitId">The loadout; pieces that another loadout wears are left out.</param>
    /// <param name="wts">The allowed weapon types under which the piece is listed.</param>
    /// <param name="ecs">The allowed equipment types.</param>
    public EquipmentInstance? getEquipmentInstanceByAutoEquip(int suitId, IReadOnlyCollection<int> wts, IReadOnlyCollection<int> ecs) => (
        from owned in datas.Values
        where owned.config.isWeapon || owned.config.isAcc
        where ecs.Contains(owned.config.type) && wts.Contains(owned.config.showWeaponCategory)
        from piece in owned.instanceDatas
        where piece.IsFreeFor(suitId)
        orderby owned.config.quality.id descending, piece.autoEquipValue2 descending, piece.suitId == suitId descending
        select piece).FirstOrDefault();

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("scmrp", showChipMergeRedPoint);
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        TieDataList = Configured(JTXTData, CPJTXTData, WQJTXTData, CPWQJTXTData, PSJTXTData, CPPSJTXTData);
        BLGDataList = Configured(BLGQ1Data, BLGQ2Data, BLGQ3Data, BLGQ4Data, BLGQ5Data);
        mergeList = merges.ById();

        static EquipmentData[] Configured(params EquipmentData?[] materials) => [.. materials.OfType<EquipmentData>()];
    }

    protected override void Load(Dictionary<string, object?>? parameters)
    {
        loadUserDataByDict(parameters, "merge", merges, config.merges);
        _showChipMergeRedPoint = parameters.boolValue("scmrp");
    }
}

namespace Game.Meta;

/// <summary>All equipment of the player.</summary>
public sealed class EquipmentDataRoot : SimpleDataRoot<EquipmentConfig, EquipmentData, EquipmentConfigRoot>
{
    private const int HintsToAutoEquip = 3;

    private bool _showChipMergeRedPoint;

    /// <summary>Whoever doesn't want the mark yet sets the result to false.</summary>
    public event Action<BoolParameters>? chipMergeRedPointStatusCanChangeEvent;

    public event Action? chipMergeRedPointStatusChangeEvent;

    /// <summary>So often the player was shown the button that chooses for him.</summary>
    public int autoEquipCount { get; private set; }

    public bool hadClaimPreviewReward { get; set; }

    public Dictionary<int, EquipMergeData> merges { get; private set; } = null!;

    /// <summary>Ascending by id.</summary>
    public List<EquipMergeData> mergeList { get; private set; } = [];

    /// <summary>All that raises skills, in the order of the screens.</summary>
    public EquipmentData[] TieDataList { get; private set; } = [];

    /// <summary>All that stands in for a piece when another gains a star.</summary>
    public EquipmentData[] BLGDataList { get; private set; } = [];

    // What raises skills: of anything, of gear, of weapons, each with its weaker kind.
    public EquipmentData? JTXTData => getData(17000);

    public EquipmentData? CPJTXTData => getData(17001);

    public EquipmentData? PSJTXTData => getData(17002);

    public EquipmentData? CPPSJTXTData => getData(17003);

    public EquipmentData? WQJTXTData => getData(17004);

    public EquipmentData? CPWQJTXTData => getData(17005);

    // What stands in for a piece with one to five stars.
    public EquipmentData? BLGQ1Data => getData(18000);

    public EquipmentData? BLGQ2Data => getData(18100);

    public EquipmentData? BLGQ3Data => getData(18200);

    public EquipmentData? BLGQ4Data => getData(18300);

    public EquipmentData? BLGQ5Data => getData(18400);

    public bool canAutoEquip => autoEquipCount < HintsToAutoEquip;

    public bool showChipMergeRedPoint
    {
        get => _showChipMergeRedPoint;
        set
        {
            if (_showChipMergeRedPoint == value)
                return;

            if (value)
            {
                var asked = new BoolParameters { value = true, result = true };
                chipMergeRedPointStatusCanChangeEvent?.Invoke(asked);
                if (!asked.result)
                    return;
            }

            _showChipMergeRedPoint = value;
            if (value)
                chipMergeRedPointStatusChangeEvent?.Invoke();
        }
    }

    public override void initialize()
    {
        base.initialize();
        merges = [];
    }

    /// <summary>Switching the mark off tells nobody: the screen does, when the player leaves his chips.</summary>
    public void AnnounceChipMergeRedPoint() => chipMergeRedPointStatusChangeEvent?.Invoke();

    public void addAutoEquipCount() => autoEquipCount++;

    /// <param name="wts">The kinds of weapons that it may go with.</param>
    public EquipmentInstance? getEquipmentInstanceByAutoEquip(int suitId, IReadOnlyCollection<int> wts, int ec) =>
        getEquipmentInstanceByAutoEquip(suitId, wts, [ec]);

    /// <summary>The best that the set can have: nothing that another set uses, and of equals the one that it wears already.</summary>
    /// <remarks>Amulets and rings the player chooses himself.</remarks>
    /// <param name="wts">The kinds of weapons that it may go with.</param>
    /// <param name="ecs">What it may be.</param>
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
        cacheData.setInt("autoEquipCount", autoEquipCount);
        cacheData.setBool("hcpr", hadClaimPreviewReward);
        cacheData.setBool("scmrp", showChipMergeRedPoint);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        LoadOwnFields(null);
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        LoadOwnFields(parameters);
    }

    protected override void updateValue()
    {
        base.updateValue();
        TieDataList = Configured(JTXTData, CPJTXTData, WQJTXTData, CPWQJTXTData, PSJTXTData, CPPSJTXTData);
        BLGDataList = Configured(BLGQ1Data, BLGQ2Data, BLGQ3Data, BLGQ4Data, BLGQ5Data);
        mergeList = [.. merges.Values.OrderBy(static recipe => recipe.id)];

        static EquipmentData[] Configured(params EquipmentData?[] materials) => [.. materials.OfType<EquipmentData>()];
    }

    private void LoadOwnFields(Dictionary<string, object?>? parameters)
    {
        loadUserDataByDict(parameters, "merge", merges, config.merges);
        autoEquipCount = parameters.intValue("autoEquipCount");
        hadClaimPreviewReward = parameters.boolValue("hcpr");
        _showChipMergeRedPoint = parameters.boolValue("scmrp");
    }
}

namespace Game.Meta;

/// <summary>The player's inner arts by pool, and how often the pack of inner force was offered today.</summary>
public sealed partial class MindDataRoot : SimpleDataRoot<MindConfig, MindData, MindConfigRoot>, IUpdateTimeObject
{
    private const int OffersPerDay = 2;
    private const int UpgradesPerOffer = 5;

    public MindDataRoot() => timeObject.startEvent += () => popCount = popIndex = popCountByRne = 0;

    public Dictionary<int, MindPoolData> pools { get; private set; } = null!;

    /// <summary>In the order in which the pools unlock.</summary>
    public List<MindPoolData> poolList { get; private set; } = [];

    /// <summary>The number of offers after upgrades today.</summary>
    [Saved("pc")] public int popCount { get; private set; }

    /// <summary>The number of upgrades since the last offer.</summary>
    [Saved("pi")] public int popIndex { get; private set; }

    /// <summary>How often the player has had too little inner force today.</summary>
    [Saved("pr")] public int popCountByRne { get; private set; }

    [Saved("tt")] public UpdateTimeObject timeObject { get; } = new() { name = "MindDataRoot.timeObject" };

    public override void initialize()
    {
        base.initialize();
        pools = [];
    }

    /// <summary>Counts an upgrade.</summary>
    /// <returns>Whether to offer the pack now.</returns>
    public bool checkPopupByUpgrade()
    {
        if (popCount >= OffersPerDay || ++popIndex < UpgradesPerOffer)
            return false;

        (popCount, popIndex) = (popCount + 1, 0);
        return true;
    }

    /// <summary>Counts a time when the player had too little inner force.</summary>
    /// <returns>Whether to offer the pack: from the second time of the day on.</returns>
    public bool checkPopupByResourceNotEnough() => popCountByRne++ > 0;

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    protected override void updateValue()
    {
        base.updateValue();
        poolList = pools.ById();
        foreach (var pool in poolList)
        {
            foreach (var mindId in pool.config.list)
            {
                if (getData(mindId) is { } mind)
                {
                    mind.pool = pool;
                    pool.list.Add(mind);
                }
                else
                    Log.Error($"mind:{mindId} not found");
            }
        }

        Global.Instance.addUpdateTime(this, MindDataHandler.Instance);
    }

    protected override void Load(Dictionary<string, object?>? saved) => loadUserDataByDict(saved, "pool", pools, config.pools);
}

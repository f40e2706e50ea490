namespace Game.Battle;

/// <summary>The abilities of one sect, or the common ones, in one run: a pool for each category, to pick from and to buy from.</summary>
public sealed class SectAbilityObject : NSWeightObject
{
    private readonly Dictionary<string, SelectAbilityObject> abilityObjs = [];
    private readonly Dictionary<string, SelectAbilityObject> storeAbilityObjs = [];

    /// <param name="type">One of <see cref="AbilityType"/>.</param>
    public SectAbilityObject(EducationData mainData, SectAbilityListConfig config, string type)
    {
        sectId = config.id;
        foreach (var (ids, pools) in new[] { (config.list, abilityObjs), (config.storeList, storeAbilityObjs) })
        {
            foreach (var ability in ids.Select(id => mainData.abilityDataRoot.getData(id)).OfType<AbilityData>())
            {
                if (ability.status == AbilityStatus.Lock)
                    continue;

                (ability.sectId, ability.type) = (sectId, type);
                PoolIn(pools, ability.config.category).addAbilityData(ability);
            }
        }
    }

    public int sectId { get; }

    public int remainCount => abilityObjs.Values.Sum(static pool => pool.remainCount);

    /// <summary>Number of abilities that were picked, or are on offer now.</summary>
    public int selectedCount => abilityObjs.Values.Sum(static pool => pool.selectedCount);

    /// <summary>The hero has one of the sect's base abilities, so its extra ones work.</summary>
    public bool IsJoined => getAbilityObj(AbilityCategory.BaseAbility).selectedCount > 0;

    public SelectAbilityObject getAbilityObj(string? key) => PoolIn(abilityObjs, key);

    public SelectAbilityObject getStoreAbilityObj(string? key) => PoolIn(storeAbilityObjs, key);

    public void selectAbility(AbilityData abilityData) => PoolOf(abilityData).selectAbility(abilityData);

    public void unselectAbility(AbilityData abilityData) => PoolOf(abilityData).unselectAbility(abilityData);

    internal void Weigh(int weight) => this.weight = weight;

    private static SelectAbilityObject PoolIn(Dictionary<string, SelectAbilityObject> pools, string? key) =>
        pools.TryGetValue(key ?? "", out var pool) ? pool : pools[key ?? ""] = new SelectAbilityObject();

    private SelectAbilityObject PoolOf(AbilityData ability) =>
        PoolIn(ability.selectType == AbilitySelectType.store ? storeAbilityObjs : abilityObjs, ability.config.category);
}

/// <summary>One pool. An ability stands in it once for every level that it can reach.</summary>
public sealed class SelectAbilityObject
{
    private readonly List<AbilityData> abilityList = [];
    private readonly List<AbilityData> selectedAbilityList = [];

    public int remainCount => abilityList.Count;

    public int selectedCount => selectedAbilityList.Count;

    public void addAbilityData(AbilityData abilityData) => abilityList.AddRange(Enumerable.Repeat(abilityData, abilityData.maxLevel));

    /// <param name="quality">Below 0 for any.</param>
    public List<AbilityData> getAbilityByQuality(int quality) => abilityList.FindAll(one => quality < 0 || one.config.quality == quality);

    public void selectAbility(AbilityData abilityData)
    {
        if (abilityList.Remove(abilityData))
            selectedAbilityList.Add(abilityData);
    }

    public void unselectAbility(AbilityData abilityData)
    {
        if (selectedAbilityList.Remove(abilityData))
            abilityList.Add(abilityData);
    }
}

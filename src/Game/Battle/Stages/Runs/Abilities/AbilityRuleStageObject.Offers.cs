namespace Game.Battle;

/// <summary>How an offer of abilities is drawn. Extra abilities come from the sects that the hero has joined.</summary>
public partial class AbilityRuleStageObject
{
    private const int MostOfOneSect = 2;

    /// <summary>Weights of the three sects with the most picks, in descending order.</summary>
    private static readonly int[] sectWeight = [60, 30, 10];

    private List<SectAbilityObject> sectAbilityList = [];
    private SectAbilityObject commonAbilityObj = null!;

    /// <summary>The abilities on offer, or in the open store.</summary>
    public List<AbilityData> selectAbilityList { get; } = [];

    private IEnumerable<SectAbilityObject> JoinedSects => sectAbilityList.Where(static sect => sect.IsJoined);

    public List<AbilityData> DrawOffer(TrialRoomRewardConfig room)
    {
        ReturnOffer();
        foreach (var line in room.reward.Concat(room.backup))
            runAbilitySelect(line, room.max);
        return selectAbilityList;
    }

    private void FillPools()
    {
        sectAbilityList = abilitySelect.abilityList.ConvertAll(sect => new SectAbilityObject(mainData, sect, AbilityType.sect));
        commonAbilityObj = new SectAbilityObject(mainData, abilitySelect.commonList, AbilityType.common);
    }

    private void runAbilitySelect(SimpleRewardConfig abilityReward, int max)
    {
        var (quality, count) = (abilityReward.rewardId, (int)abilityReward.count);
        if (selectAbilityList.Count >= max)
            return;

        if (abilityReward.rewardType == SimpleRewardType.ExtraAbility)
        {
            DrawExtras(quality, count, max);
            return;
        }

        var pool = abilityReward.rewardType switch
        {
            SimpleRewardType.CommonAbility => Learnable([commonAbilityObj], AbilityCategory.CommonAbility, quality),
            SimpleRewardType.BaseAbility => Learnable(SectsWithBase(count), AbilityCategory.BaseAbility, quality),
            _ => [],
        };
        for (var added = 0; added < count && pool.Count > 0 && selectAbilityList.Count < max; added++)
            addAbilityToSelect(getAbilityFromPool(pool), AbilitySelectType.normal);
    }

    /// <summary>The first offer of a run shows other sects than that of the run before.</summary>
    private List<SectAbilityObject> SectsWithBase(int count)
    {
        if (currentStage != 1)
            return sectAbilityList;

        var ids = mainData.getSectIdByBattle(trialData, count);
        var able = sectAbilityList.FindAll(sect => Learnable([sect], AbilityCategory.BaseAbility, quality: -1).Count > 0);
        var drawn = able.FindAll(sect => ids.Contains(sect.sectId));

        // A drawn sect may have nothing for the hero's weapon. Without another in its place, the offer would show an ability twice.
        able.RemoveAll(drawn.Contains);
        while (drawn.Count < count && able.getRandomOneByRemove() is { } other)
            drawn.Add(other);
        return drawn;
    }

    private void DrawExtras(int quality, int count, int max)
    {
        var ranked = sectAbilityList.Where(static sect => sect.remainCount > 0)
            .OrderByDescending(static sect => sect.selectedCount).ToList();
        foreach (var (sect, weight) in ranked.Zip(sectWeight))
            sect.Weigh(weight);
        var sects = ranked.Take(sectWeight.Length).Where(static sect => sect.IsJoined).ToList();
        for (var i = 0; i < count && selectAbilityList.Count < max; i++)
        {
            var full = sects.FindAll(sect => selectAbilityList.Count(offered => offered.sectId == sect.sectId) >= MostOfOneSect);
            sects.RemoveAll(full.Contains);
            if ((sects.Count > 0 ? sects : full).getRandomOneByWeight() is not { } drawn)
                continue;

            var from = drawn.getAbilityObj(AbilityCategory.ExtraAbility).remainCount > 0 ? [drawn] : JoinedSects;
            addAbilityToSelect(getAbilityFromPool(Learnable(from, AbilityCategory.ExtraAbility, quality)), AbilitySelectType.normal);
        }
    }

    private List<AbilityData> Learnable(IEnumerable<SectAbilityObject> sects, string category, int quality, bool inStore = false) =>
    [
        .. sects
            .Select(sect => inStore ? sect.getStoreAbilityObj(category) : sect.getAbilityObj(category))
            .SelectMany(pool => pool.getAbilityByQuality(quality))
            .Where(ability => ability.config.WorksFor(battleObject))
            .Where(ability => battleObject.hero.getAbilityIns(ability.id) == null || ability.level < ability.maxLevel),
    ];

    /// <summary>
    /// Removes a random ability from a pool: if possible one that isn't on offer yet, and among these first one that still has a
    /// <c>selectCount</c>.
    /// </summary>
    private AbilityData? getAbilityFromPool(List<AbilityData> pool)
    {
        var fresh = pool.FindAll(ability => !selectAbilityList.Contains(ability));
        var drawn = fresh.FindAll(static ability => ability.selectCount > 0).getRandomOne() ?? fresh.getRandomOne() ?? pool.getRandomOne();
        if (drawn != null)
            pool.Remove(drawn);
        return drawn;
    }

    /// <param name="selectType">The pool that it came from; an ability may stand in both.</param>
    private void addAbilityToSelect(AbilityData? abilityData, string selectType)
    {
        if (abilityData == null)
            return;

        abilityData.selectType = selectType;
        SectOf(abilityData)?.selectAbility(abilityData);
        selectAbilityList.Add(abilityData);
        mainData.selectAbility(abilityData);
    }

    private void ReturnOffer()
    {
        selectAbilityList.ForEach(ability => SectOf(ability)?.unselectAbility(ability));
        selectAbilityList.Clear();
    }

    private SectAbilityObject? SectOf(AbilityData ability) =>
        ability.type == AbilityType.common ? commonAbilityObj : sectAbilityList.Find(sect => sect.sectId == ability.sectId);
}

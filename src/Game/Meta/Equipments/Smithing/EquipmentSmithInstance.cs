/*
 * Carries a piece through smithing: upgradeLevel raises the level and draws an affix at each place
 * it reaches, changeAbilityInstance and changeLevelRate alter a drawn affix, and resetLevel undoes
 * it all. The level lives here, while each place holds its drawn affix and value; Measure copies
 * the level to the candidates, whose upper limits depend on it. Events report each step. Changing
 * or raising an affix also reloads the piece's properties, whereas upgradeLevel and resetLevel
 * only raise events. After loading, updateValue rebuilds the sorted list and adapts the places.
 */
namespace Game.Meta;

/// <summary>The smithing of one of the player's pieces. Takes no price: the caller has done so.</summary>
public sealed partial class EquipmentSmithInstance : UnitSimpleData<EquipmentSmithConfig>
{
    public EquipmentSmithInstance(EquipmentInstance instance)
    {
        this.instance = instance;
        skill = new EquipmentSmithSkillInstance(this);
    }

    public event Action<EquipmentInstance, EquipmentSmithLevelInstance, EquipmentSmithAbilityInstance>? addAbilityAction;

    /// <summary>
    /// Raised while the place still holds the old affix and its value, so handlers can read both.
    /// </summary>
    public event Action<EquipmentInstance, EquipmentSmithLevelInstance, EquipmentSmithAbilityInstance>? removeAbilityAction;

    /// <summary>
    /// Raised for each candidate of a measured place, not just for the drawn affix.
    /// </summary>
    public event Action<EquipmentInstance, EquipmentSmithLevelInstance, EquipmentSmithAbilityInstance>? upgradeAbilityAction;

    /// <summary>Raised when an affix was replaced by another.</summary>
    public event Action<EquipmentInstance>? changeAbilityAction;

    /// <summary>Raised when the value of an affix has grown.</summary>
    public event Action<EquipmentInstance, EquipmentSmithAbilityInstance>? changeAbilityRateAction;

    /// <summary>
    /// Raised on reaching level 1, before an affix is drawn there; later levels raise
    /// upgradeSkillAction.
    /// </summary>
    public event Action<EquipmentInstance, EquipmentSmithSkillInstance>? addSkillAction;

    public event Action<EquipmentInstance, EquipmentSmithSkillInstance>? upgradeSkillAction;

    public event Action<EquipmentInstance, EquipmentSmithSkillInstance>? removeSkillAction;

    public EquipmentInstance instance { get; }

    public int level { get; private set; }

    public EquipmentSmithSkillInstance skill { get; }

    /// <summary>The places for affixes, by the smith level that unlocks them.</summary>
    public Dictionary<int, EquipmentSmithLevelInstance> levels { get; } = [];

    /// <summary>Ascending by level.</summary>
    public List<EquipmentSmithLevelInstance> levelList { get; private set; } = [];

    /// <summary>Everything that was paid, for the refund.</summary>
    public SimpleRewardListConfig totalCost { get; private set; } = [];

    public bool hasSmith => level > 0;

    public int maxLevel => EquipmentSmith.MaxLevel;

    public bool isMaxLevel => level >= maxLevel;

    public bool isMaxLevelByShow => level >= EquipmentSmith.MaxLevelByShow;

    /// <summary>The last place that this level has unlocked.</summary>
    public EquipmentSmithLevelInstance? getLevelInstanceByLevel(int lv) => levelList.FindLast(place => place.id <= lv);

    /// <summary>
    /// Climbs one level at a time so that no place on the way is skipped. From level 0, 3 raises
    /// addSkillAction once and upgradeSkillAction twice. Levels beyond the maximum are dropped.
    /// </summary>
    public void upgradeLevel(int lv = 1)
    {
        for (; lv > 0 && !isMaxLevel; lv--)
        {
            level++;
            (level == 1 ? addSkillAction : upgradeSkillAction)?.Invoke(instance, skill);
            if (levels.GetValueOrDefault(level) is { cId: 0 } place)
            {
                // Comes before the draw so that handlers of addAbilityAction see the affix with
                // the range of this level; updateAbilityLevel runs only afterwards.
                place.abilityList.ForEach(candidate => candidate.upgradeLevel(level));
                // The 0 starts the value at the bottom of its range. Without candidates the place
                // stays empty and Tell reports nothing.
                place.setCId(0);
                Tell(addAbilityAction, place);
            }

            updateAbilityLevel();
        }
    }

    public void resetLevel()
    {
        if (!hasSmith)
            return;

        // Set first, because Measure below passes this level on to the candidates.
        level = 0;
        removeSkillAction?.Invoke(instance, skill);
        // Highest place first. The static call returns a reversed sequence, while the list's own
        // Reverse would reorder levelList itself.
        foreach (var place in Enumerable.Reverse(levelList).Where(static place => place.cId != 0))
        {
            // Has to precede resetCId, since Tell finds the affix through the place's cId.
            Tell(removeAbilityAction, place);
            place.resetCId();
            Measure(place);
        }

        // A caller that refunds the cost must read it before the reset.
        totalCost.clear();
    }

    /// <summary>Replaces the affix in this place by another.</summary>
    public void changeAbilityInstance(EquipmentSmithLevelInstance o)
    {
        Tell(removeAbilityAction, o);
        // Keeps the progress: 15 in a range of 10 to 20 becomes 3 in one of 2 to 4. If there is no
        // other candidate, the old affix stays.
        o.setCIdWithoutCId(o.cId);
        Tell(addAbilityAction, o);
        instance.reloadProperties();
        changeAbilityAction?.Invoke(instance);
    }

    /// <summary>Raises the value of the affix after a successful try.</summary>
    public void changeLevelRate(EquipmentSmithLevelInstance o)
    {
        if (o.currentAbilityInstance is not { } affix)
            return;

        // Success ends the bonus that failed tries have built up.
        o.clearCrExtraPro();
        // Adds the gain and stops at the upper limit: 9.5 plus 1 becomes 10 if that is the limit.
        // The 0 has no effect in this mode.
        o.setRate(byDefault: false, 0);
        instance.reloadProperties();
        changeAbilityRateAction?.Invoke(instance, affix);
    }

    /// <summary>Adapts the ranges of the affixes to the smith level.</summary>
    public void updateAbilityLevel()
    {
        foreach (var place in levelList.Where(place => hasSmith && place.cId != 0))
            Measure(place);
    }

    public void addCost(SimpleRewardListConfig cost)
    {
        // Copied so that merging doesn't work on the caller's own rewards.
        totalCost.add(cost.deepCopy());
        totalCost.merge(mergeEquip: true);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("lv", level);
        cacheData.setReward("tc", totalCost);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        // A saved level above the maximum is lowered to it.
        level = Math.Clamp(saved.intValue("lv"), 0, maxLevel);
        skill.reloadByConfig(config.skill);
        loadUserDataByDict(saved, "l", levels, config.levels, _ => new EquipmentSmithLevelInstance(this));
        totalCost = new SimpleRewardListConfig(saved.dictionaryValue("tc"));
    }

    protected override void updateValue()
    {
        base.updateValue();
        levelList = levels.ById();
        // Must follow the new levelList and precede the fix: a replacement for a retired affix is
        // placed by its upper limit, which needs the level.
        updateAbilityLevel();
        levelList.ForEach(static place => place.updateValyeByFix());
    }

    private void Measure(EquipmentSmithLevelInstance place)
    {
        // Covers candidates that aren't drawn too, as a later change may pick one and read its
        // upper limit.
        foreach (var candidate in place.abilityList)
        {
            candidate.upgradeLevel(level);
            upgradeAbilityAction?.Invoke(instance, place, candidate);
        }
    }

    private void Tell(
        Action<EquipmentInstance, EquipmentSmithLevelInstance, EquipmentSmithAbilityInstance>? news, EquipmentSmithLevelInstance place)
    {
        if (place.currentAbilityInstance is { } affix)
            news?.Invoke(instance, place, affix);
    }
}

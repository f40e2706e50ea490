namespace Game.State;

/// <summary>Upgrades of equipment: levels, stars and skills. Nothing here takes iron: the calling screen does.</summary>
partial class EducationData
{
    public event Action<EquipmentInstance>? upgradeEquipmentInstanceEvent;

    /// <summary>Raised with the number of levels that the piece has gained at once.</summary>
    public event Action<EquipmentInstance, int>? equipmentLevelsGained;

    public event Action<EquipmentInstance>? upgradeEquipmentInstanceQualityEvent;

    public event Action<EquipmentInstance>? compoundEquipmentSuccEvent;

    /// <summary>Raised with the reason in the player's language, and whether it was only a check.</summary>
    public event Action<EquipmentInstance, string, bool>? compoundEquipmentFailEvent;

    /// <summary>Raised with the levels that each skill has gained.</summary>
    public event Action<EquipmentInstance, Dictionary<IEquipmentSkillInstance, int>>? upgradeEquipmentSkillSuccEvent;

    public bool checkEquipCanUpgradeLevel(EquipmentInstance instance) =>
        instance is { isMaterial: false, isMaxLevel: false } && resourceShowCount(Resource.Iron) >= instance.getUpgradeCost();

    public bool checkEquipCanUpgradeStar(EquipmentInstance instance) =>
        instance is { isMaterial: false, isMaxLevel: true, isMaxQuality: false }
        && OwnedPieces(instance.config.type, instance.config.weaponType).Count(other => other != instance
            && other.quality == instance.quality
            && other is { equiped: false, isSmith: false, isProtected: false }) >= getCompoundCount(instance);

    public bool checkEquipCanUpgradeSkill(EquipmentInstance instance) =>
        getEquipmentISkill(instance, containsMaxLevel: false).Count > 0 && getEquipmentMaterialsByUpgradeSkill(instance).Count > 0;

    /// <summary>Whether any upgrade is possible now. The marks on cells and loadouts show this.</summary>
    public bool CanImprove(EquipmentInstance instance) =>
        checkEquipCanUpgradeLevel(instance) || checkEquipCanUpgradeStar(instance) || checkEquipCanUpgradeSkill(instance)
        || checkEquipCanUpgradeSmith(instance);

    /// <summary>The number of spares that the next star takes.</summary>
    public int getCompoundCount(EquipmentInstance instance) => EquipmentRaising.SparesForStar(instance);

    public List<EquipmentInstance> getEquipmentMaterialsByUpgradeSkill(EquipmentInstance instance, bool ignoreProtectedAndEquiped = true) =>
        EquipmentRaising.SkillMaterials(instance, equipmentDataRoot, ignoreProtectedAndEquiped);

    /// <summary>Active skills, abilities, caps, then the damage over time.</summary>
    public List<IEquipmentSkillInstance> getEquipmentISkill(EquipmentInstance instance, bool containsMaxLevel = true) => instance
        .getISkillList().FindAll(skill => skill is not EquipmentSkillInstance { passive: true }
            && (containsMaxLevel || skill.level < skill.maxLevel));

    public List<IEquipmentSkillConfig> getEquipmentISkill(EquipmentData data) => [.. data.config.getISkillList()];

    public void upgradeEquipmentInstanceLevel(EquipmentInstance ins, int level = 1)
    {
        if (ins is { isHalfCost: true, isHC: false } && useProp(PropType.X2SJ))
            ins.isHC = true;

        var before = EquipmentGrade.Of(ins);
        level = Math.Min(level, ins.maxLevel - ins.level);
        ins.upgradeLevel(level);
        ins.hadEquiped = false;
        OnEquipmentRaised(ins);
        upgradeEquipmentInstanceEvent?.Invoke(ins);
        equipmentLevelsGained?.Invoke(ins, level);

        if (ins.isMaxLevel)
            statZBSDMJ(CountFor(ins, 1));
        if (ins.config.isWeapon)
            statSJWQ(CountFor(ins, level));
        statSJZB(CountFor(ins, level));
        if (ins.quality >= ThreeStars)
            statSJ3XYSZB(CountFor(ins, level));
        before.ReportChange(ins, "装备升级");
    }

    /// <summary>Adds stars without taking spares.</summary>
    public void upgradeEquipmentInstanceQuality(EquipmentInstance ins, int quality)
    {
        ins.upgradeQuality(quality);
        OnEquipmentRaised(ins);
        upgradeEquipmentInstanceEvent?.Invoke(ins);
        upgradeEquipmentInstanceQualityEvent?.Invoke(ins);
    }

    /// <summary>Adds a star for these spares. Each spare of the same kind also raises one of the piece's skills.</summary>
    public bool compoundEquipmentInstance(EquipmentInstance tIns, List<EquipmentInstance> inses, bool onlyCheck = false)
    {
        if (EquipmentRaising.RefusalOfStar(tIns, inses) is { } refusal)
        {
            compoundEquipmentFailEvent?.Invoke(tIns, LocalizedUtils.StringForKey(refusal), onlyCheck);
            return false;
        }

        if (onlyCheck)
            return true;

        if (inses.Count(spare => spare.config.id == tIns.config.id) is > 0 and var copies)
            upgradeEquipmentInstanceSkill(tIns, null, copies, removeInses: false);

        var before = EquipmentGrade.Of(tIns);
        tIns.upgradeQuality();
        tIns.hadEquiped = false;
        OnEquipmentRaised(tIns);
        RemovePieces(inses);
        compoundEquipmentSuccEvent?.Invoke(tIns);
        upgradeEquipmentInstanceQualityEvent?.Invoke(tIns);
        statZBSX(CountFor(tIns, 1));
        before.ReportChange(tIns, "装备升星");
        return true;
    }

    /// <returns>The levels that each skill has gained; null, and nothing is used up, if all are at their top level.</returns>
    public Dictionary<IEquipmentSkillInstance, int>? upgradeEquipmentInstanceSkill(
        EquipmentInstance tIns, List<EquipmentInstance>? inses, int count, bool removeInses = true)
    {
        var raisable = getEquipmentISkill(tIns, containsMaxLevel: false);
        if (raisable.Count == 0)
            return null;

        if (inses != null && removeInses)
            RemovePieces(inses);
        var gained = EquipmentRaising.RaiseSkills(tIns, raisable, count);
        statSJZBCT(new TaskParameters(count));
        OnEquipmentRaised(tIns);
        upgradeEquipmentSkillSuccEvent?.Invoke(tIns, gained);
        return gained;
    }

    public void statZBSDMJ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.ZBSDMJ);
    public void statSJWQ(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SJWQ);
    public void statSJZB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SJZB);
    public void statSJ3XYSZB(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SJ3XYSZB);
    public void statZBSX(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.ZBSX);
    public void statSJZBCT(TaskParameters? ps = null) => statTaskParameters(ps, TaskType.SJZBCT);

    private static TaskParameters CountFor(EquipmentInstance piece, int count) => new(count) { quality = piece.config.quality.qu };

    private void OnEquipmentRaised(EquipmentInstance piece)
    {
        piece.beSelectedSmithMaterials.Clear(); // the player keeps what he raises
        setEquipmentListNeedSort(piece.config.type, piece.config.weaponType);
        OnEquipmentChanged();
    }
}

namespace Game.Meta;

/// <summary>Whether the player owns and wears a costume.</summary>
public sealed partial class VanityData : UnitSimpleData<VanityConfig>
{
    /// <summary>The ids of the guarantees of the shop's weapon chests, whose purchases count for offers.</summary>
    private static readonly int[] StoreItemIds = [2, 10000, 10001, 10002, 10003];

    public event Action<VanityData>? gainAction;

    public event Action<VanityData>? removeAction;

    public event Action<VanityData>? newStatusChangeEvent;

    public event Action<VanityData>? unlockHalfCostAction;

    public event Action? equipEvent;

    public event Action? unequipEvent;

    [Saved] public VanityStatus status { get; private set; }

    /// <summary>Whether the player has yet to look at it.</summary>
    [Saved] public bool isNew { get; private set; }

    [Saved] public bool playNewAni { get; private set; }

    /// <summary>Whether the player has earned the lower price.</summary>
    public bool isHalfCost { get; private set; }

    /// <summary>Whether the player wears it only for its skill, without seeing it.</summary>
    [Saved] public bool hide { get; private set; }

    /// <summary>Whether the hero wears it. Saved with the hero, not here.</summary>
    public bool equiped { get; set; }

    /// <summary>Costumes that were put on later have higher numbers.</summary>
    [Saved("eso")] public int equipSortingOrder { get; set; }

    public VanityDataRoot dataRoot { get; set; } = null!;

    public int slotId => config.type;

    public string name => LocalizedUtils.StringForKey(config.name);

    public string actualDesc => LocalizedUtils.StringForKey(config.desc);

    public string propertyDesc =>
        string.Join(' ', config.Bonuses.Select(static bonus => BattleProperty.getPropertyDesc(bonus.Property, bonus.Value)));

    public double cost => config.gainCost;

    public double halfCost => cost * config.halfCostRate;

    /// <summary>The player's progress towards the lower price; never more than it takes.</summary>
    public int halfCostLevel => Math.Min(config.halfCostExpLevel, config.halfCostTaskType switch
    {
        TaskType.TGGQ => ChapterDataHandler.Instance.dataRoot?.getData(1)?.maxStage ?? 0,
        TaskType.WQSLD => WeaponDataHandler.Instance.dataRoot?.getData(config.weaponType)?.level ?? 0,
        TaskType.CQBX => StoreItemIds.Sum(static id =>
            StoreDataHandler.Instance.dataRoot?.guarantees.GetValueOrDefault(id)?.purchaseCountAfterUnlock ?? 0),
        _ => 0,
    });

    public string halfCostDesc => new DescObject(config.halfCostDesc)
        .Whole("[currentCount]", () => halfCostLevel)
        .Whole("[count]", () => config.halfCostExpLevel)
        .getResult();

    public bool alreadyOwned => status > VanityStatus.Unlock;

    public bool gain(bool isNew) => status == VanityStatus.Unlock && Become(VanityStatus.Gain, isNew, gainAction);

    public bool view() => isNew && Become(status, isNew: false, null);

    public bool setHide(bool value)
    {
        var changed = hide != value;
        hide = value;
        return changed;
    }

    /// <returns>Whether this weapon level has just earned the offer.</returns>
    public bool unlockHalfCost(int weaponType, int level) => config.weaponType == weaponType && OpenOfferAt(level);

    /// <returns>Whether the costume's own condition has just earned the offer.</returns>
    public bool unlockHalfCost() => OpenOfferAt(halfCostLevel);

    public void equip()
    {
        if (equiped)
            return;

        view();
        equipSortingOrder = ++dataRoot.maxEquipSortingOrder;
        equiped = true;
        equipEvent?.Invoke();
    }

    public void unequip()
    {
        if (!equiped)
            return;

        equiped = false;
        unequipEvent?.Invoke();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setBool("isHalfCost", isHalfCost);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = VanityStatus.Unlock;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        isHalfCost = config.canHalfCost && parameters.boolValue("isHalfCost");
    }

    private bool OpenOfferAt(int level)
    {
        if (isHalfCost || !config.canHalfCost || level < config.halfCostExpLevel)
            return false;

        isHalfCost = true;
        unlockHalfCostAction?.Invoke(this);
        return true;
    }

    private bool Become(VanityStatus status, bool isNew, Action<VanityData>? told)
    {
        (this.status, this.isNew) = (status, isNew);
        told?.Invoke(this);
        newStatusChangeEvent?.Invoke(this);
        return true;
    }
}

/// <summary>Whether the player owns a costume.</summary>
public enum VanityStatus
{
    Lock = 0,

    /// <summary>The player can get it.</summary>
    Unlock = 1,

    Gain = 2,
    MaxLevel = 3,
}

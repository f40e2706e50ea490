namespace Game.Meta;

/// <summary>The player's level and experience in a weapon type. All his weapons of that type share them.</summary>
public partial class WeaponData : UnitSimpleData<WeaponConfig>
{
    private const int AttackStepIcon = 90000;

    public event Action<WeaponData>? expChangeAction;

    public event Action<WeaponData>? upgradeLevelAction;

    [Saved] public int level { get; private set; }

    /// <summary>The experience within the present level.</summary>
    [Saved] public double exp { get; private set; }

    /// <summary>The experience that the present level takes.</summary>
    public double needExp { get; private set; }

    /// <summary>The progress to the next level, from 0 to 1.</summary>
    public float expFloatProgress => needExp > 0 ? (float)(exp / needExp) : 1;

    /// <summary>The highest level that the player has seen.</summary>
    [Saved] public int viewedLevel { get; private set; }

    [Saved] public WeaponDataStatus newStatus { get; set; } = WeaponDataStatus.Locked;

    public bool isMaxLevel => level >= config.maxLevel;

    public int startLevel => config.startLevel;

    /// <returns>Whether a new level was reached.</returns>
    public bool addExp(double amount)
    {
        var before = level;
        exp += amount;
        while (!isMaxLevel && exp >= needExp)
        {
            exp -= needExp;
            level++;
            refreshNeedExp();
        }

        if (isMaxLevel)
            exp = 0;
        expChangeAction?.Invoke(this);
        if (level == before)
            return false;

        upgradeLevelAction?.Invoke(this);
        return true;
    }

    /// <summary>The skill that a level unlocks. For later levels, a passive skill that describes the attack they add.</summary>
    public EquipmentSkillConfig? getSkillByLevel(int level)
    {
        if (config.skills.Find(skill => skill.unlockLevel == level) is { } opened)
            return opened;
        if (level < startLevel || level > config.maxLevel)
            return null;

        var step = new EquipmentSkillConfig();
        step.initialize(new()
        {
            ["desc"] = "攻击力[color=#ff6600]+[/color][value]",
            ["passive"] = true,
            ["iconId"] = AttackStepIcon,
            ["unlockLevel"] = level,
            ["value"] = (int)getExtraAttackByLevel(level),
        });
        return step;
    }

    /// <summary>The level, and the experience within it, that the player would have after gaining this much.</summary>
    public (int level, double exp) getLevelAndExpByExtraExp(double extra)
    {
        var (reached, left) = (level, exp + extra);
        while (reached < config.maxLevel && left >= getNeedExpByLevel(reached))
            left -= getNeedExpByLevel(reached++);
        return (reached, left);
    }

    public void refreshNeedExp() => needExp = getNeedExpByLevel(level);

    public int getNeedExpByLevel(int level)
    {
        var exps = WeaponDataHandler.Instance.configRoot?.exps ?? [];
        // Without a configured row no level is ever reached, instead of all at once.
        return (exps.FindLast(row => row.level <= level) ?? exps.FirstOrDefault())?.count ?? int.MaxValue;
    }

    /// <summary>The experience that so many further levels take, up to the top one.</summary>
    public double ExpOfNext(int levels)
    {
        var exp = 0.0;
        var last = Math.Min((long)level + levels, config.maxLevel);
        for (var next = level; next < last; next++)
            exp += getNeedExpByLevel(next);
        return exp;
    }

    /// <summary>The attack that all levels together add.</summary>
    public float getExtraAttack()
    {
        if (level < startLevel)
            return 0;

        var tens = level / 10;
        return 10 * WeaponConfig.valueByLevel10 * (tens * (tens + 1) / 2) + WeaponConfig.valueByLevel * (level - tens - startLevel + 1);
    }

    /// <summary>The attack that this level adds.</summary>
    public float getExtraAttackByLevel(int level) =>
        level % 10 == 0 ? WeaponConfig.valueByLevel10 * level : WeaponConfig.valueByLevel;

    /// <summary>The price of a level in gems.</summary>
    public int getLevelUpGem(int level) => 50;

    /// <summary>The price of a level in scrolls.</summary>
    public int getLevelUpJuan(int level) => 1;

    public bool viewWeaponLevel()
    {
        if (viewedLevel >= level)
            return false;

        viewedLevel = level;
        return true;
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        level = 1;
        viewedLevel = 1;
    }

    protected override void updateValue()
    {
        base.updateValue();
        refreshNeedExp();
    }
}

/// <summary>Whether the player has ever had a weapon of this type, and whether he has looked at the type since.</summary>
public enum WeaponDataStatus
{
    Locked = 1,
    Unlocked = 2,
    Viewed = 3,
}

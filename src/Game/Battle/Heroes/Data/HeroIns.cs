namespace Game.Battle;

/// <summary>The hero's values in this battle, and his progress in this run.</summary>
public partial class HeroIns : HealthUnitIns
{
    public const float DefaultAutoAttackDelay = 0.3f;

    /// <summary>Raised with the hero's level and experience in this run.</summary>
    public event Action<int, int>? changeLevelEvent;

    public event Action? killEnemyEvent;

    public HeroData data { get; set; } = null!;

    /// <summary>Seconds between two automatic attacks.</summary>
    public float autoAttackDelay { get; set; } = DefaultAutoAttackDelay;

    /// <summary>Whether the hero has just stepped back, which his next strike takes into account.</summary>
    public bool hasBack { get; set; }

    /// <summary>Whether the hero's next strike is a charged one.</summary>
    public bool hasChargeAttack { get; set; }

    public bool hasCharge2Attack { get; set; }

    public bool isRage { get; set; }

    /// <summary>A factor on the distance of a step back.</summary>
    public float backMoveRate { get; set; } = 1;

    public float invinciblePowerupTime { get; set; }

    public int level { get; private set; } = 1;

    public int exp { get; private set; }

    /// <summary>The level to which the hero returns when he is revived.</summary>
    public int originLevel { get; private set; } = 1;

    public int originExp { get; private set; }

    /// <summary>The number of attacks since the last chance that an attack heals him.</summary>
    public int vampireAttackCount { get; private set; }

    public bool canCharge => false;

    public bool canCharge2 => false;

    public float triggerChargeTime => float.MaxValue;

    public float triggerCharge2Time => float.MaxValue;

    /// <summary>A factor on the distance that a strike without a target moves him.</summary>
    public float stepbackRate => 1.536f;

    /// <summary>The attack for one strike. Reading it uses up a charge.</summary>
    public double realAttack
    {
        get
        {
            hasChargeAttack = hasCharge2Attack = false;
            return attack;
        }
    }

    public HeroConfig config => data.config;

    private Hero Owner => (Hero)unit!;

    public override void start(UnitInsParameters parameters)
    {
        base.start(parameters);
        Owner.changePropertyEvent += changePropertyEvent;
    }

    public override void stop()
    {
        Owner.changePropertyEvent -= changePropertyEvent;
        base.stop();
    }

    public override void reloadDataByConfig(UnitInsParameters parameters)
    {
        base.reloadDataByConfig(parameters);
        initParameters();
    }

    public override void reloadDataByData(UnitInsParameters parameters)
    {
        base.reloadDataByData(parameters);
        initParameters();
    }

    public override void clear()
    {
        clearBless();
        clearBook();
        clearVanity();
        base.clear();
    }

    public void killEnemy()
    {
        addExp();
        killEnemyEvent?.Invoke();
    }

    public void addExp()
    {
        exp++;
        changeLevelEvent?.Invoke(level, exp);
    }

    public override void revive()
    {
        base.revive();
        level = originLevel;
        exp = originExp;
        changeLevelEvent?.Invoke(level, exp);
    }

    /// <summary>Counts an attack. Call it once for each.</summary>
    /// <returns>Whether the attack heals him.</returns>
    public bool checkVampire()
    {
        if (++vampireAttackCount < config.vampire.attackCount)
            return false;

        vampireAttackCount = 0;
        return config.vampire.rate > 0 && RandomSync.CCRANDOM_0_1 <= config.vampire.rate;
    }

    public void saveRecord(Dictionary<string, object?> cacheData, RecordHeroData recordHeroData)
    {
        cacheData["level"] = level;
        cacheData["exp"] = exp;
        cacheData["vampireAttackCount"] = vampireAttackCount;
        cacheData["currentHealth"] = currentHealth;
        recordHeroData.tech.Clear();
        recordHeroData.tech.AddRange(techParams.Select(static chosen => chosen.toCacheData()));
        cacheData["tech"] = recordHeroData.tech;
    }

    public void reloadByRecord(RecordHeroData recordHeroData)
    {
        var saved = recordHeroData.cacheData;
        originLevel = level = saved.intValue("level", 1);
        originExp = exp = saved.intValue("exp");
        changeLevelEvent?.Invoke(level, exp);
        techParams.Clear();
        techParams.AddRange(recordHeroData.tech.Select(static chosen => new TechParamIns(chosen as Dictionary<string, object?>)));
        reloadHealthByRecord(recordHeroData);
    }

    /// <summary>Restores the health of a saved run. A hero who had fallen when the program was closed gets one point.</summary>
    public void reloadHealthByRecord(RecordHeroData recordHeroData) =>
        setCurrentHealth(Math.Max(recordHeroData.cacheData.doubleValue("currentHealth", maxHealth), 1));

    private void initParameters()
    {
        clearBook();
        clearVanity();
        hasBack = hasChargeAttack = hasCharge2Attack = isRage = false;
        backMoveRate = 1;
        invinciblePowerupTime = 0;
        originLevel = 1;
        originExp = 0;
        vampireAttackCount = 0;
        reloadAttack();
    }
}

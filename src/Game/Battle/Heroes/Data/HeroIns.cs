namespace Game.Battle;

/// <summary>What the hero is worth in this battle, and how far he has come in this run.</summary>
public partial class HeroIns : HealthUnitIns
{
    public const float DefaultAutoAttackDelay = 0.3f;

    /// <summary>His level and experience in this run.</summary>
    public event Action<int, int>? changeLevelEvent;

    public event Action? killEnemyEvent;

    public HeroData data { get; set; } = null!;

    /// <summary>Seconds between two attacks that he makes by himself.</summary>
    public float autoAttackDelay { get; set; } = DefaultAutoAttackDelay;

    /// <summary>He has stepped back.</summary>
    public bool hasBack { get; set; }

    /// <summary>His next strike was saved up for.</summary>
    public bool hasChargeAttack { get; set; }

    public bool hasCharge2Attack { get; set; }

    public bool isRage { get; set; }

    /// <summary>Of the distance of a step back.</summary>
    public float backMoveRate { get; set; } = 1;

    public float invinciblePowerupTime { get; set; }

    public int level { get; private set; } = 1;

    public int exp { get; private set; }

    /// <summary>To which he falls back when he is revived.</summary>
    public int originLevel { get; private set; } = 1;

    public int originExp { get; private set; }

    /// <summary>Attacks since the last chance to be healed by one.</summary>
    public int vampireAttackCount { get; private set; }

    public bool canCharge => false;

    public bool canCharge2 => false;

    public float triggerChargeTime => float.MaxValue;

    public float triggerCharge2Time => float.MaxValue;

    /// <summary>How far a strike at nobody takes him.</summary>
    public float stepbackRate => 1.536f;

    /// <summary>For one strike: what he has saved up is spent then.</summary>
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

    /// <summary>Once for each attack.</summary>
    /// <returns>Whether it heals him.</returns>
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

    /// <summary>Whoever ended the program when he had fallen finds him with his last breath.</summary>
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

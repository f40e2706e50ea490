using Game.Core;
using Game.Meta.Records;

namespace Game.Battle.Heroes;

/// <summary>What the hero is worth in this battle, and how far he has come in this run.</summary>
// TODO: growth - what he gains during a run: techniques, abilities, books, blessings
public partial class HeroIns : HealthUnitIns
{
    /// <summary>His level and experience in this run.</summary>
    public event Action<int, int>? changeLevelEvent;

    public event Action? killEnemyEvent;

    /// <summary>His attack grew by a number, and whether that is to be shown.</summary>
    public event Action<double, bool>? additionAttackChangedEvent;

    public event Action<double, bool>? additionAttackRateChangedEvent;

    public event Action<double, bool>? additionHealthRateChangedEvent;

    public HeroData data { get; set; } = null!;

    /// <summary>Seconds between two attacks that he makes by himself.</summary>
    public float autoAttackDelay { get; set; } = 0.3f;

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

    private HeroConfig config => data.config;

    public TechIns? getTechIns(int key) => null;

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

    public void saveRecord(Dictionary<string, object?> cacheData)
    {
        cacheData["level"] = level;
        cacheData["exp"] = exp;
        cacheData["vampireAttackCount"] = vampireAttackCount;
        cacheData["currentHealth"] = currentHealth;
    }

    public void reloadByRecord(RecordHeroData recordHeroData)
    {
        var saved = recordHeroData.cacheData;
        originLevel = level = saved.intValue("level", 1);
        originExp = exp = saved.intValue("exp");
        changeLevelEvent?.Invoke(level, exp);
        reloadHealthByRecord(recordHeroData);
    }

    /// <summary>Whoever ended the program when he had fallen finds him with his last breath.</summary>
    public void reloadHealthByRecord(RecordHeroData recordHeroData) =>
        setCurrentHealth(Math.Max(recordHeroData.cacheData.doubleValue("currentHealth", maxHealth), 1));

    private Hero Owner => (Hero)unit!;

    private void initParameters()
    {
        hasBack = hasChargeAttack = hasCharge2Attack = isRage = false;
        backMoveRate = 1;
        invinciblePowerupTime = 0;
        originLevel = 1;
        originExp = 0;
        vampireAttackCount = 0;
    }

    private void changePropertyEvent(string property, BattlePropertyObject obj, bool byExtraRate)
    {
        var share = byExtraRate ? obj.extraRateObj.result : obj.result;
        switch (property)
        {
            case BattleProperty.Attack:
                ChangeAttack(additionAttackChangedEvent, () => attackObj.setBase(property, obj.result));
                break;

            case BattleProperty.AttackRate:
                ChangeAttack(additionAttackRateChangedEvent, () => attackObj.setBaseRate(property, share, byExtraRate: byExtraRate));
                break;

            case BattleProperty.IndependentAttackRate:
                ChangeAttack(additionAttackRateChangedEvent, () => attackObj.setRate(property, obj.result));
                break;

            case BattleProperty.Health:
                ChangeHealth(null, () => healthObj.changeMaxByBaseValue(property, obj.result));
                break;

            case BattleProperty.HealthRate:
                // The rates of health multiply each other, so that one without effect is 1.
                ChangeHealth(
                    additionHealthRateChangedEvent,
                    () => healthObj.changeMaxByBaseRate(property, byExtraRate ? share : share + 1, byExtraRate: byExtraRate));
                break;

            case BattleProperty.IndependentHealthRate:
                ChangeHealth(additionHealthRateChangedEvent, () => healthObj.changeMaxByIndependentRate(property, obj.result));
                break;
        }
    }

    private void ChangeAttack(Action<double, bool>? told, Action change)
    {
        var before = attack;
        change();
        told?.Invoke(attack - before, false);
    }

    private void ChangeHealth(Action<double, bool>? told, Action change)
    {
        var before = maxHealth;
        change();
        triggerHealthEvent();
        told?.Invoke(maxHealth - before, false);
    }
}

namespace Game.Battle;

/// <summary>A unit's health and attack in this battle, and its chances to dodge.</summary>
public partial class HealthUnitIns : UnitIns
{
    private const string HealthRateKey = "properyRate"; // spelled as other features know it
    private const string AttackRateKey = "propertyRate";

    /// <summary>Raised with the current health, and always 0.</summary>
    public event Action<double, int>? changeHealthEvent;

    /// <summary>Raised with the change of the current health, and whether to show it.</summary>
    public event Action<double, bool>? changeCurrentHealthEvent;

    /// <summary>Raised by every hit after which the unit is dead, even if it was dead before.</summary>
    public event Action? unitDeadEvent;

    /// <summary>Called with the amount that was healed, and the part of it that exceeded the maximum health.</summary>
    public Action<double, double>? cureSuccAction { get; set; }

    /// <summary>Called before a hit is applied; may change it.</summary>
    public Action<UnitHurtParameters>? hurtBeforeAction { get; set; }

    /// <summary>Called before <see cref="hurtBeforeAction"/>; may change the hit too.</summary>
    public Action<UnitHurtParameters>? equipHurtBeforeAction { get; set; }

    /// <summary>A factor on health and attack. Copies of a unit set it before they start.</summary>
    public double propertyRate { get; set; } = 1;

    public UnitAttrObject healthObj { get; private set; } = null!;

    public UnitPropertyObject attackObj { get; private set; } = null!;

    public List<DodgeData> dodgeDatas { get; private set; } = null!;

    public double currentHealth => healthObj.curr;

    public double maxHealth => healthObj.max;

    public virtual double attack => attackObj.result;

    public override bool active => healthObj.active;

    public override void init()
    {
        base.init();
        dodgeDatas = [];
        healthObj = new UnitAttrObject();
        attackObj = new UnitPropertyObject();
    }

    public override void start(UnitInsParameters parameters)
    {
        base.start(parameters);
        healthObj.maxObj.setRate(HealthRateKey, propertyRate);
        attackObj.setRate(AttackRateKey, propertyRate);
        if (parameters.currHealth < 0)
            healthObj.reset();
    }

    public override void reloadDataByConfig(UnitInsParameters parameters)
    {
        base.reloadDataByConfig(parameters);
        Load(parameters);
    }

    public override void reloadDataByData(UnitInsParameters parameters)
    {
        base.reloadDataByData(parameters);
        Load(parameters);
    }

    public virtual void changeMaxHealth(double health, float rate = 1)
    {
        healthObj.changeBaseValue(health, rate);
        triggerHealthEvent();
    }

    public virtual void changeHealth(double health) => healthObj.change(health);

    public virtual void changeHealthByHurt(UnitHurtParameters parameters)
    {
        equipHurtBeforeAction.Tell(parameters);
        hurtBeforeAction.Tell(parameters);
        changeCurrentHealth(parameters.realChange * parameters.finalRealChangeRate);
    }

    public virtual void changeHealthByCure(double change)
    {
        var overflow = Math.Max(currentHealth + change - maxHealth, 0);
        changeCurrentHealth(change);
        cureSuccAction.Tell(change, overflow);
    }

    public void changeCurrentHealth(double change, bool showAni = false)
    {
        changeHealth(change);
        triggerHealthEvent();
        changeCurrentHealthEvent.Tell(change, showAni);
        if (!active)
            unitDeadEvent.Tell();
    }

    public void setCurrentHealth(double newValue, bool showAni = false) =>
        changeCurrentHealth(Mathd.Clamp(newValue, 0, maxHealth) - currentHealth, showAni);

    public void triggerHealthEvent() => changeHealthEvent.Tell(currentHealth, 0);

    /// <summary>Called when the unit attacks.</summary>
    public virtual void triggerAttack() { }

    /// <param name="rate">The share of the maximum health.</param>
    public virtual void recover(float rate = 1, bool showAni = false)
    {
        healthObj.reset(rate);
        triggerHealthEvent();
        changeCurrentHealthEvent.Tell(currentHealth, showAni);
    }

    public virtual void revive() => recover();

    /// <summary>Removes all listeners.</summary>
    public virtual void clear()
    {
        changeHealthEvent = null;
        changeCurrentHealthEvent = null;
        unitDeadEvent = null;
        hurtBeforeAction = null;
    }

    /// <summary>Adds the unit's own chance to dodge.</summary>
    public DodgeData addDodgeByUnit(float rate)
    {
        var dodge = dodgeDatas.Find(static dodge => dodge.type == BaseEffectType.Unit) ?? AddDodge();
        dodge.reloadWithUnit(rate);
        return dodge;
    }

    /// <summary>Draws all chances to dodge, but only the highest one counts.</summary>
    /// <returns>The highest chance if it succeeded; null if the unit does not dodge.</returns>
    public virtual DodgeData? triggerDodging()
    {
        DodgeData? best = null;
        foreach (var dodge in dodgeDatas)
        {
            dodge.triggerDodge();
            if (dodge.probability > (best?.probability ?? 0))
                best = dodge;
        }

        return best is { triggered: true } ? best : null;
    }

    private void Load(UnitInsParameters parameters)
    {
        dodgeDatas.Clear();
        healthObj.start(
            parameters.maxHealth, parameters.healthRate, parameters.currHealth, UnitCalculate.Add, 1, UnitCalculate.Mul);
        attackObj.setBaseValue(parameters.attack);
    }

    private DodgeData AddDodge()
    {
        var dodge = new DodgeData();
        dodgeDatas.Add(dodge);
        return dodge;
    }
}

namespace Game.Battle;

/// <summary>Health and strength of a unit in this battle, and its chances to dodge.</summary>
public class HealthUnitIns : UnitIns
{
    private const string HealthRateKey = "properyRate"; // spelled as other features know it
    private const string AttackRateKey = "propertyRate";

    /// <summary>Gets the current health, and always 0.</summary>
    public event Action<double, int>? changeHealthEvent;

    /// <summary>Gets the change, and whether it is to be shown.</summary>
    public event Action<double, bool>? changeCurrentHealthEvent;

    /// <summary>Every blow that finds the unit dead, or leaves it so.</summary>
    public event Action? unitDeadEvent;

    /// <summary>Gets what was healed, and how much of it was too much.</summary>
    public Action<double, double>? cureSuccAction { get; set; }

    /// <summary>May still change the hit.</summary>
    public Action<UnitHurtParameters>? hurtBeforeAction { get; set; }

    /// <summary>As <see cref="hurtBeforeAction"/>, and before it.</summary>
    public Action<UnitHurtParameters>? equipHurtBeforeAction { get; set; }

    /// <summary>Of health and attack. For copies of a unit, which set it before they start.</summary>
    public double propertyRate { get; set; } = 1;

    public UnitAttrObject healthObj { get; private set; } = null!;

    public UnitPropertyObject attackObj { get; private set; } = null!;

    public List<DodgeData> dodgeDatas { get; private set; } = null!;

    public double currentHealth => healthObj.curr;

    public double maxHealth => healthObj.max;

    public virtual double attack => attackObj.result;

    public override bool active => healthObj.active;

    public virtual bool dead => !active;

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

    public override void reset(UnitInsParameters parameters) => healthObj.reset(parameters.healthRate);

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

    /// <summary>The unit attacks.</summary>
    public virtual void triggerAttack() { }

    /// <param name="rate">Of the full health.</param>
    public virtual void recover(float rate = 1, bool showAni = false)
    {
        healthObj.reset(rate);
        triggerHealthEvent();
        changeCurrentHealthEvent.Tell(currentHealth, showAni);
    }

    public virtual void revive() => recover();

    /// <summary>Nobody hears of it any more.</summary>
    public virtual void clear()
    {
        changeHealthEvent = null;
        changeCurrentHealthEvent = null;
        unitDeadEvent = null;
        hurtBeforeAction = null;
    }

    /// <summary>The unit's own chance to dodge.</summary>
    public DodgeData addDodgeByUnit(float rate)
    {
        var dodge = dodgeDatas.Find(static dodge => dodge.type == BaseEffectType.Unit) ?? AddDodge();
        dodge.reloadWithUnit(rate);
        return dodge;
    }

    public DodgeData addDodgeByBook(BookIns bookData, float rate)
    {
        var dodge = dodgeDatas.Find(dodge => dodge.bookIns?.config.id == bookData.config.id) ?? AddDodge();
        dodge.reloadWithBook(bookData, rate);
        return dodge;
    }

    public void removeDodgeByBook(BookIns? bookIns)
    {
        if (bookIns != null)
            dodgeDatas.RemoveAll(dodge => dodge.bookIns == bookIns);
    }

    /// <summary>Only the best chance counts, but all are drawn.</summary>
    /// <returns>The chance that hit; none when the unit does not dodge.</returns>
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

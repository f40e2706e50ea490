namespace Game.Battle;

/// <summary>
/// The effect of a book, an ability, a buff or a blessing in battle. Subclasses override the events they need, and may define a
/// <see cref="Condition"/>. The skill's property bonuses and its figure are removed with it.
/// </summary>
public abstract partial class GrowthSkill : HeroBaseSkill
{
    /// <summary>Seconds between two checks of the <see cref="Condition"/>.</summary>
    protected const float ConditionInterval = 0.1f;

    /// <summary>Properties whose extra rate is raised. It also counts in runs that ignore the player's growth.</summary>
    public static readonly HashSet<string> PropertysInTrial = [BattleProperty.AttackRate, BattleProperty.HealthRate];

    private readonly Dictionary<(string Property, string Key, bool ExtraRate), double> held = [];
    private float sinceLook;

    /// <summary>
    /// Whether the effect is active. A change calls <see cref="addEffect"/> or <see cref="removeEffect"/>. False once the skill
    /// stops.
    /// </summary>
    public bool isEffect
    {
        get;
        protected set
        {
            if (field == value)
                return;

            field = value;
            if (value)
                addEffect();
            else
                removeEffect();
        }
    }

    /// <summary>Whether the skill's property bonuses count. The skill itself runs on without them.</summary>
    public bool GivesBonuses
    {
        get;
        set
        {
            field = value;
            foreach (var (share, amount) in held.ToArray())
                Hold(share, amount);
        }
    } = true;

    /// <summary>The id that marks the skill's shots as their source.</summary>
    protected abstract int SourceId { get; }

    /// <summary>Whether to raise the extra rate of <see cref="PropertysInTrial"/>.</summary>
    protected virtual bool HoldsExtraRates => true;

    /// <summary>The condition for <see cref="isEffect"/>; null for a skill without one.</summary>
    protected virtual bool? Condition => null;

    protected bool InWarningArea => !hero.countsAsFresh && battleObject.inWarningArea(hero);

    protected double HealthFraction => hero.countsAsFresh ? 1 : hero.healthIns.healthObj.floatProgress;

    protected bool AtFullHealth => hero.countsAsFresh || hero.healthIns.currentHealth >= hero.healthIns.maxHealth;

    /// <summary>Reads the book, ability or buff from the parameter "ins".</summary>
    public abstract override void reloadParam(Dictionary<string, object?>? parameters);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(ReleaseProperties);
        ListenToEverything();
    }

    public override void update(float dt)
    {
        base.update(dt);
        UpdateSa(dt);
        if ((sinceLook += dt) <= ConditionInterval)
            return;

        sinceLook = 0;
        CheckCondition();
    }

    public void CheckCondition()
    {
        if (Condition is { } holds)
            isEffect = holds;
    }

    public override void stop(bool dispose)
    {
        isEffect = false;
        removeSa();
        base.stop(dispose);
    }

    public virtual void addEffect() { }

    public virtual void removeEffect() { }

    /// <summary>Sets a bonus on a property of the hero, until it is set again or the skill stops.</summary>
    /// <param name="pTag">The bonus's key; null for the skill's tag.</param>
    public void setProperty(string property, double value, string? pTag = null) =>
        Hold((property, pTag ?? tag, HoldsExtraRates && PropertysInTrial.Contains(property)), value);

    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var data = base.createBulletInstance(con, pos, damageRate);
        data.bookSource = SourceId;
        return data;
    }

    /// <summary>Adds one. When the goal is reached, starts again from 0 and returns true.</summary>
    protected static bool Counted(ref int counter, int goal)
    {
        if (++counter < goal)
            return false;

        counter = 0;
        return true;
    }

    /// <summary>Like <see cref="setProperty"/>, but never as an extra rate.</summary>
    protected void SetPlainProperty(string property, double value) => Hold((property, tag, false), value);

    private void Hold((string Property, string Key, bool ExtraRate) share, double value)
    {
        held[share] = value;
        var counted = GivesBonuses ? value : 0;
        if (share.ExtraRate)
            hero.setPropertyExtraRate(share.Property, share.Key, counted);
        else
            hero.setPropertyValue(share.Property, share.Key, counted);
    }

    private void ReleaseProperties()
    {
        foreach (var share in held.Keys.ToArray())
            Hold(share, 0);
        held.Clear();
    }
}

namespace Game.Battle;

/// <summary>
/// What a book, an ability, a buff or a blessing does in battle. It overrides the events that it wants to hear, and may name a
/// <see cref="Condition"/>. The properties that it holds and its figure go with it.
/// </summary>
public abstract partial class GrowthSkill : HeroBaseSkill
{
    /// <summary>Seconds between two looks at the <see cref="Condition"/>.</summary>
    protected const float ConditionInterval = 0.1f;

    /// <summary>These go to the extra rate of the property, which also counts in a run without the player's growth.</summary>
    public static readonly HashSet<string> PropertysInTrial = [BattleProperty.AttackRate, BattleProperty.HealthRate];

    private readonly HashSet<(string Property, string Key, bool ExtraRate)> held = [];
    private float sinceLook;

    /// <summary>A change calls <see cref="addEffect"/> or <see cref="removeEffect"/>. It is switched off when the skill stops.</summary>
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

    /// <summary>The id that its shots carry as their source.</summary>
    protected abstract int SourceId { get; }

    /// <summary>Whether <see cref="PropertysInTrial"/> go to the extra rate.</summary>
    protected virtual bool HoldsExtraRates => true;

    /// <summary>What <see cref="isEffect"/> follows; none for a skill that has no condition.</summary>
    protected virtual bool? Condition => null;

    protected bool InWarningArea => battleObject.inWarningArea(hero);

    protected double HealthFraction => hero.healthIns.healthObj.floatProgress;

    protected bool AtFullHealth => hero.healthIns.currentHealth >= hero.healthIns.maxHealth;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        reloadParam(parameters);
    }

    public override void resetElapsed(Dictionary<string, object?>? parameters)
    {
        base.resetElapsed(parameters);
        reloadParam(parameters);
    }

    /// <summary>Takes what started it from the parameter "ins".</summary>
    public abstract void reloadParam(Dictionary<string, object?>? parameters);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(ReleaseProperties);
        ListenToEverything();
    }

    public override void update(float dt)
    {
        base.update(dt);
        sa?.xy = FigurePlace;
        if ((sinceLook += dt) <= ConditionInterval)
            return;

        sinceLook = 0;
        if (Condition is { } holds)
            isEffect = holds;
    }

    public override void stop(bool dispose)
    {
        isEffect = invincible = false;
        removeSa();
        base.stop(dispose);
    }

    public virtual void addEffect() { }

    public virtual void removeEffect() { }

    /// <summary>Holds a property of the hero until it is set again or the skill stops.</summary>
    /// <param name="pTag">The key of the share; the skill's tag without one.</param>
    public void setProperty(string property, double value, string? pTag = null) =>
        Hold((property, pTag ?? tag, HoldsExtraRates && PropertysInTrial.Contains(property)), value);

    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var data = base.createBulletInstance(con, pos, damageRate);
        data.bookSource = SourceId;
        return data;
    }

    /// <summary>Counts one more, and begins again when the goal is reached.</summary>
    protected static bool Counted(ref int counter, int goal)
    {
        if (++counter < goal)
            return false;

        counter = 0;
        return true;
    }

    /// <summary>As <see cref="setProperty"/>, but never as an extra rate.</summary>
    protected void SetPlainProperty(string property, double value) => Hold((property, tag, false), value);

    private void Hold((string Property, string Key, bool ExtraRate) share, double value)
    {
        held.Add(share);
        if (share.ExtraRate)
            hero.setPropertyExtraRate(share.Property, share.Key, value);
        else
            hero.setPropertyValue(share.Property, share.Key, value);
    }

    private void ReleaseProperties()
    {
        foreach (var share in held.ToArray())
            Hold(share, 0);
        held.Clear();
    }
}

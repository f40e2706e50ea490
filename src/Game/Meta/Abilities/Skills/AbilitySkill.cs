namespace Game.Meta;

/// <summary>
/// The battle skill of an ability. The class name is "AbilitySkill" + the ability's id. Values by level come from
/// <see cref="abilityData"/>, fixed ones from <see cref="Config"/>; both are read when they are used.
/// </summary>
public abstract class AbilitySkill : GrowthSkill
{
    public AbilityIns abilityIns { get; private set; } = null!;

    public AbilityData abilityData => abilityIns.data;

    protected AbilityConfig Config => abilityIns.config;

    protected override int SourceId => abilityData.id;

    public override void reloadParam(Dictionary<string, object?>? parameters) =>
        abilityIns = (parameters?.GetValueOrDefault("ins") as AbilityIns)!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(abilityData, it =>
        {
            it.upgradeEvent += upgradeAbilityAction;
            it.resetEvent += resetAbilityAction;
            it.propertyChangeEvent += onPropertyChange;
        });
        Begin();
    }

    public virtual void upgradeAbilityAction(AbilityData ability) => ValuesChanged();

    public virtual void resetAbilityAction(AbilityData ability) => ValuesChanged();

    public virtual void onPropertyChange(AbilityData ability, string propertyType) => ValuesChanged();

    public override void addUnitHurtType(IHurtParameters parameters) => parameters.addHurtSource(UnitHurtSource.Ability);

    /// <summary>The hero says the ability's line. This happens only once per player and ability.</summary>
    public void triggerDialog()
    {
        if (hero.isNormal && Config.dialog != null && mainData.triggerAbilityDialog(abilityData))
            hero.startDialogue(LocalizedUtils.StringForKey(Config.dialog), 0.7f);
    }

    /// <summary>Called at the start. Subscribe to events here through the scope.</summary>
    protected virtual void Begin() { }

    /// <summary>Sets the base value of a property until the skill stops.</summary>
    protected void HoldBase(string property, double value)
    {
        Scope.Fresh(property).Defer(() => hero.setPropertyBaseValue(property));
        hero.setPropertyBaseValue(property, value);
    }

    protected void Announce(string sentence, float seconds) => textObject.addText(tag, LocalizedUtils.StringForKey(sentence), seconds);
}

/// <summary>An ability that shows a skeleton animation on the hero.</summary>
public abstract class AbilitySaSkill : AbilitySkill;

/// <summary>Acts at every "acount"-th normal attack that hits.</summary>
public abstract class AbilitySkillByNormalAttackCount : AbilitySkill
{
    private int battleCount;

    public virtual int maxBattleCount => Config.aCount;

    public abstract void triggerEffect(Foe? foe);

    public override void heroOnAttackEvent(Foe foe)
    {
        if (Counted(ref battleCount, maxBattleCount))
            triggerEffect(foe);
    }
}

/// <summary>While this skill runs, the hero charges his next attack whenever he stands still.</summary>
public abstract class AbilitySkillByIdle : AbilitySkill
{
    protected override void Begin() => Scope.Defer(new BoolObjectUnitQuote(hero.chargeObject!.effectObj) { result = true }.Dispose);
}

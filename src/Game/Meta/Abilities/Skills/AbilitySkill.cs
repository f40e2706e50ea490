namespace Game.Meta;

/// <summary>
/// What an ability does in battle. Its class is "AbilitySkill" + the ability's id. It reads its numbers when it uses them, from
/// <see cref="abilityData"/> those that grow with the level and from <see cref="Config"/> the others.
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

    /// <summary>The hero says the ability's line, once in his life.</summary>
    public void triggerDialog()
    {
        if (hero.isNormal && Config.dialog != null && mainData.triggerAbilityDialog(abilityData))
            hero.startDialogue(LocalizedUtils.StringForKey(Config.dialog), 0.7f);
    }

    /// <summary>Its own start: what it listens to through the scope, and what it shows.</summary>
    protected virtual void Begin() { }

    /// <summary>Sets the base of a property, until the skill stops.</summary>
    protected void HoldBase(string property, double value)
    {
        Scope.Fresh(property).Defer(() => hero.setPropertyBaseValue(property));
        hero.setPropertyBaseValue(property, value);
    }

    protected void Announce(string sentence, float seconds) => textObject.addText(tag, LocalizedUtils.StringForKey(sentence), seconds);
}

/// <summary>An ability that makes use of its figure.</summary>
public abstract class AbilitySaSkill : AbilitySkill;

/// <summary>Acts at every so many normal attacks.</summary>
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

/// <summary>While it runs, the hero gathers strength whenever the player lets him stand.</summary>
public abstract class AbilitySkillByIdle : AbilitySkill
{
    protected override void Begin() => Scope.Defer(new BoolObjectUnitQuote(hero.chargeObject!.effectObj) { result = true }.Dispose);
}

namespace Game.Meta;

/// <summary>The battle skill of a blessing. The configuration names the class.</summary>
public abstract class BlessSkill : GrowthSkill
{
    public BlessIns blessIns { get; private set; } = null!;

    public BlessData blessData => blessIns.data;

    protected override int SourceId => blessData.id;

    protected override bool HoldsExtraRates => false;

    public override void reloadParam(Dictionary<string, object?>? parameters) =>
        blessIns = (parameters?.GetValueOrDefault("ins") as BlessIns)!;
}

/// <summary>Raises a property while the hero fights with the blessing's weapon type. Several blessings add up.</summary>
public sealed class BlessPropertySkill : BlessSkill
{
    protected override bool? Condition => hero.weaponType == blessData.config.weaponType;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        changeSuit();
        Scope.Listen(hero, it => it.toggleWeaponEvent += changeSuit);
    }

    public override void addEffect() => setProperty(blessData.config.property!, blessData.config.rate);

    public override void removeEffect() => setProperty(blessData.config.property!, 0);

    private void changeSuit() => isEffect = Condition == true;
}

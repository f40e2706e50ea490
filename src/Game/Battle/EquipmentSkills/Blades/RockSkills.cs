namespace Game.Battle;

/// <summary>First skill of the rock blade: a series of rocks on the nearest foe.</summary>
public sealed class EquipmentSkill340501 : EquipmentSkillByMore
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        _effectDelay = 0.5f;
    }

    public override void triggerEffect() =>
        hero.createBullet(SceneSwitch.Rocks.ShotAt(this, hero.findNearestTarget(AnyFoe)?.groundCenter ?? hero.groundCenter));

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        SceneSwitch.Rocks.UpdateAttackRate(this, parameters, damageRate);
}

/// <summary>Second skill of the rock blade: a series of rocks on the middle of the road.</summary>
public sealed class EquipmentSkill340502 : EquipmentSkill12
{
    public override void createBullet() => hero.createBullet(SceneSwitch.Rocks.ShotAt(this, MiddleOfRoad));

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        SceneSwitch.Rocks.UpdateAttackRate(this, parameters, damageRate);
}

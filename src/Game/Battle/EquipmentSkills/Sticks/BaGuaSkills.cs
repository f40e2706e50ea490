namespace Game.Battle;

/// <summary>The school's first skill, stronger in the InBaGua form.</summary>
public sealed class EquipmentSkill440201 : EquipmentSkill10
{
    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1) =>
        base.createBulletInstance(con, pos, hero.isInBaGua ? damageRate * skillIns.instance.finalMul : damageRate);
}

/// <summary>The school's third skill, stronger in the InBaGua form.</summary>
public sealed class EquipmentSkill440203 : EquipmentSkill12
{
    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1) =>
        base.createBulletInstance(con, pos, hero.isInBaGua ? damageRate * skillIns.instance.finalMul : damageRate);
}

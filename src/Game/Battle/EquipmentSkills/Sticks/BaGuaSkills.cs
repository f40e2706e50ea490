namespace Game.Battle;

/// <summary>The first skill of sticks, stronger in the InBaGua form.</summary>
public sealed class EquipmentSkill440201 : EquipmentSkill10
{
    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1) =>
        base.createBulletInstance(con, pos, hero.isInBaGua ? damageRate * skillIns.instance.finalMul : damageRate);
}

/// <summary>The third skill of sticks, stronger in the InBaGua form.</summary>
public sealed class EquipmentSkill440203 : EquipmentSkill12
{
    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1) =>
        base.createBulletInstance(con, pos, hero.isInBaGua ? damageRate * skillIns.instance.finalMul : damageRate);
}

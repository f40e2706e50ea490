namespace Game.Battle;

/// <summary>
/// Bullets that hold the foes they hit in place: the first on the struck foe, the next on the one with the most health.
/// </summary>
public class EquipmentSkill15007 : EquipmentSkillByAimedCasts
{
    public override BulletInstanceData createBulletInstance(BulletConfig con, Vector2 pos, double damageRate = 1)
    {
        var data = base.createBulletInstance(con, pos, damageRate);
        data.lockTime = LockTime(con);
        return data;
    }

    protected virtual float LockTime(BulletConfig con) => con.lockTime + (float)(hero.dingShenTime + hero.skillDingShenTime);

    protected override Foe? FindTarget() => hero.findMaxHealthTarget(AnyFoe);

    protected override void Cast()
    {
        if (_triggerCount == 0)
            Clock.Elapsed = Clock.Length; // the second cast follows in the next frame
        base.Cast();
    }
}

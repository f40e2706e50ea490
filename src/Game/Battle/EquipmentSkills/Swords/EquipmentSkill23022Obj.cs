namespace Game.Battle;

/// <summary>One volley of <see cref="EquipmentSkill23022"/>: counts its hits until its last bullet has left the field.</summary>
public sealed class EquipmentSkill23022Obj(EquipmentSkill23022 skill, Foe foe)
{
    private readonly Scope scope = new();
    private int flying;

    public Foe foe { get; } = foe;

    /// <summary>The number of signs on the foe when the volley began.</summary>
    public int signCount { get; } = foe.signObj?.count ?? 0;

    /// <summary>The number of hits on the foe.</summary>
    public int count { get; private set; }

    public bool deleteLater { get; private set; }

    public void Watch(Bullet bullet)
    {
        flying++;
        scope.Fresh(bullet).Listen(bullet, it =>
        {
            it.triggerTargetDamageAction += triggerTargetDamageAction;
            it.pushAction += bullet_pushAction;
        });
    }

    public void stop()
    {
        deleteLater = true;
        scope.Dispose();
    }

    private void triggerTargetDamageAction(Bullet bullet, Unit unit)
    {
        if (unit != foe)
            return;

        count++;
        skill.triggerTargetDamageExtraAction(foe);
    }

    private void bullet_pushAction(Unit bullet)
    {
        scope.Drop(bullet); // the pool will hand it to somebody else
        if (--flying > 0)
            return;

        stop();
        if (count % 2 == 1 && foe.active)
            skill.triggerExtraEffect(this);
    }
}

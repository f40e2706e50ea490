namespace Game.Battle;

/// <summary>
/// A volley from above the hero's head at one foe. If an odd number of its bullets hit, they leave signs on him.
/// </summary>
public class EquipmentSkill23022 : EquipmentSkillByMore
{
    private const float Spread = 1.5f;
    private const float Reach = 15;

    /// <summary>The running volleys: earlier ones may still be in the air when the next is fired.</summary>
    private readonly List<EquipmentSkill23022Obj> objs = [];

    private EquipmentSkill23022Obj? firing;
    private Vector2? attackXY;

    public override void triggerEffectStart()
    {
        base.triggerEffectStart();
        (firing, attackXY) = (null, null);
        if (hero.findNearestTarget(HiddenToo) is not { } foe)
            return;

        objs.Add(firing = new EquipmentSkill23022Obj(this, foe));
        Scope.Fresh(objs).Listen(foe, it => it.pushAction += _ => firing = null);
    }

    public override void triggerEffect()
    {
        var from = hero.getHeadXY(hero.parent!) + new Vector2(FloatConvert.toCCRandomMINUS11(Spread), 2);
        var shot = ShotTowards(from, firing?.foe, Facing);
        shot.locus!.moveRange = Reach;
        if (firing != null)
        {
            attackXY ??= firing.foe.bodyCenter; // all aim at where he stood at the first shot
            (shot.locus.radian, shot.targetUnit) = (RadianOf(attackXY.Value - from), firing.foe);
        }

        if (unitMgr.createHeroBullet(shot) is Bullet bullet)
            firing?.Watch(bullet);
    }

    public override void triggerEffectStop()
    {
        Scope.Drop(objs);
        firing = null;
        base.triggerEffectStop();
    }

    public override void update(float dt)
    {
        base.update(dt);
        foreach (var volley in objs)
        {
            if (!volley.foe.active)
                volley.stop();
        }

        objs.RemoveAll(static volley => volley.deleteLater);
    }

    public override void stop(bool dispose)
    {
        objs.ForEach(static volley => volley.stop());
        objs.Clear();
        base.stop(dispose);
    }

    /// <summary>Called when a bullet of a volley hits its foe.</summary>
    public virtual void triggerTargetDamageExtraAction(Foe foe) { }

    /// <summary>Called when a volley has ended with an odd number of hits.</summary>
    public virtual void triggerExtraEffect(EquipmentSkill23022Obj obj) =>
        hero.addSignToUnit(obj.foe, skillIns.instance.finalSignCount1, SignSource.EquipmentSkill);
}

public sealed class EquipmentSkill23023 : EquipmentSkill23022;

/// <summary>
/// Every hit bursts a share of the foe's signs; an odd number of hits also bursts as many as he had at the start.
/// </summary>
public sealed class EquipmentSkill23024 : EquipmentSkill23022
{
    public override void triggerTargetDamageExtraAction(Foe foe) => triggerEffect(1f / skillIns.triggerCount, foe);

    public override void triggerExtraEffect(EquipmentSkill23022Obj obj) => triggerEffect(1, obj.foe, obj.signCount);

    /// <param name="count">Above 0, bursts this many signs without removing them from the foe.</param>
    public void triggerEffect(float rate, Foe foe, int count = 0)
    {
        ShowBurst();
        var signs = count > 0 ? count : ShareOfSigns(foe, rate);
        if (signs > 0)
            hero.createJQYBBullet(foe, SkillConfig.bullet1Config!, this, signs, signs, removeSign: count == 0);
    }
}
